import { ActivityPage } from '../activity/ActivityPage'
import { describeContent } from '../activity/describeActivity'
import { Quiz } from './Quiz'
import { QuizRetryPopUp } from './QuizRetryPopUp'
import { useQuizPage } from './useQuizPage'

/** A quiz that earns points if enough answers are correct. */
export function QuizScreen() {
  const { page, quiz, ...form } = useQuizPage()
  const { activity } = page
  const extra = activity?.extra_data

  return (
    <ActivityPage
      page={page}
      details={activity && quiz ? describeContent(activity, quiz) : undefined}
      maxLines={5}
    >
      {quiz && (
        <Quiz
          quiz={quiz}
          answers={form.answers}
          quizPostSuccess={form.quizPostSuccess}
          quizRetryResponse={form.quizRetryResponse}
          isLoading={form.isSending}
          isLimitReached={page.isLimitReached}
          totalBonusPoints={activity?.totalBonusPoints}
          questionLayout={extra?.question_layout}
          imageSurveyLayout={extra?.image_survey_layout}
          onChange={form.changeAnswer}
          onSave={form.send}
        />
      )}
      <QuizRetryPopUp isVisible={form.showsRetry} onClose={form.onRetry} />
    </ActivityPage>
  )
}
