import { ActivityPage } from '../activity/ActivityPage'
import { describeContent } from '../activity/describeActivity'
import { Poll } from './Poll'
import { usePollPage } from './usePollPage'

export function PollScreen() {
  const { page, poll, response, answerId, chooseOption, isSending, postPoll } = usePollPage()
  const { activity } = page

  return (
    <ActivityPage
      page={page}
      details={activity && poll ? describeContent(activity, poll) : undefined}
      maxLines={5}
    >
      {poll && (
        <Poll
          poll={poll}
          response={response}
          answerId={answerId}
          isLoading={isSending}
          limitReached={page.isLimitReached}
          totalBonusPoints={activity?.totalBonusPoints}
          imageSurveyLayout={activity?.extra_data?.image_survey_layout}
          onChange={chooseOption}
          onSave={postPoll}
        />
      )}
    </ActivityPage>
  )
}
