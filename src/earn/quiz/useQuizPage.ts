import { useState } from 'react'
import { useStore } from 'react-redux'
import { isCompletedUnheard } from '../../actions/activities/isCompletedUnheard'
import { updateAppReview } from '../../actions/appReview'
import { fetchUserPoints } from '../../actions/points'
import { loadQuiz, noteQuizAnswer, resetQuiz, submitQuiz } from '../../actions/quizzes'
import type { Activity } from '../../core/models/loyalty/Activity'
import { pointsOf } from '../../core/models/loyalty/pointsOf'
import type { Quiz, QuizAnswer } from '../../core/models/loyalty/Quiz'
import { useAppSelector } from '../../store/hooks'
import type { QuizResponse } from '../../store/slices/quiz'
import type { Dispatch, RootState } from '../../store/types'
import { useBusy } from '../../ui/useBusy'
import { useLastClosed } from '../../ui/useLastClosed'
import { isQuizAnswerCorrect } from '../activity/isQuizAnswerCorrect'
import { reportActivity } from '../activity/reportActivity'
import { useActivityPage } from '../activity/useActivityPage'
import { isSameId } from '../questions/Question'
import { checkAnswers } from './checkAnswers'
import { describeResult } from './describeResult'

/** A quiz on the page of its activity. */
export function useQuizPage() {
  const store = useStore<RootState>()
  const dispatch: Dispatch = store.dispatch
  const { quiz, quizPostResponse, quizPostSuccess } = useAppSelector((state) => state.quiz)
  const responses = quizPostResponse?.responses ?? []
  const { isBusy, run } = useBusy()
  const page = useActivityPage((activity) => activity.isQuiz, {
    load: loadQuiz,
    isThere: Boolean(quiz),
    ownerId: quiz?.activity_id,
    answers: responses,
    note: (answer) => dispatch(noteQuizAnswer(answer)),
  })

  /** Answers that were checked before sending; they go with the quiz that they belong to. */
  const [failed, setFailed] = useState<{ quiz?: Quiz; answers: QuizAnswer[] }>({ answers: [] })
  const [isAskedAgain, setAskedAgain] = useState(false)

  useLastClosed('quiz', '', () => dispatch(resetQuiz()))

  const submit = async (sent: Quiz, activity: Activity, answers: QuizAnswer[]) => {
    const isSent = await dispatch(submitQuiz(answers, activity.id))
    // The store forgets the answer once the player leaves.
    const { quizPostSuccess, errorMessage } = store.getState().quiz
    const isUnheard = !isSent && (await dispatch(isCompletedUnheard(activity, errorMessage)))
    // Only a quiz that is passed counts as completed.
    const passed = { score: sent.minimum_score, points_awarded: undefined }
    const result = isUnheard ? passed : isSent && quizPostSuccess
    reportActivity(activity, 'QUIZ')
    void dispatch(updateAppReview('EARN'))
    await dispatch(fetchUserPoints())

    if (!result) {
      const reason = errorMessage?.message || 'Failed to submit quiz, please try again.'
      return void page.tellRefusal(errorMessage, { title: 'Error', reason })
    }
    const points = result.points_awarded || pointsOf(activity)
    void page.tellPoints(...describeResult(sent, result, points)).then(page.refresh)
  }

  const send = () => {
    const { activity } = page
    if (!page.isSignedIn) return page.signIn()
    if (!quiz || !activity) return

    const answers = checkAnswers(quiz, responses)
    const isRight = answers.filter(isQuizAnswerCorrect).length === quiz.questions.length
    const isAgain = quiz.extra_data?.is_quiz_retriable === 'true' && !isRight
    setFailed({ quiz, answers: isAgain ? answers : [] })
    setAskedAgain(isAgain)
    if (!isAgain) void run(() => submit(quiz, activity, answers))
  }

  return {
    page,
    quiz,
    responses,
    /** The marks may come after the player has opened another quiz. */
    quizPostSuccess: isSameId(quizPostSuccess?.quizId, page.activity?.id) ? quizPostSuccess : null,
    quizRetryResponse: failed.quiz === quiz ? failed.answers : [],
    isAskedAgain,
    onRetry: () => setAskedAgain(false),
    isSending: isBusy,
    note: (answer: QuizResponse) => dispatch(noteQuizAnswer(answer)),
    send,
  }
}
