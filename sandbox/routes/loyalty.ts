import { completeActivity } from '../completeActivity.ts'
import type { Activity } from '../data/activities.ts'
import { recordOf, Reply, type Handler, type Routes, type SandboxRequest } from '../http.ts'
import { notFound, refuse } from '../refuse.ts'
import { forPlayer, playerOf } from '../tokens.ts'
import type { World } from '../world.ts'

/** Refuses a request whose record isn't there. */
const found =
  (find: Handler): Handler =>
  (request, world) =>
    find(request, world) || notFound

const activityOf = ({ loyalty }: World, id: unknown) =>
  loyalty.activities.find((one) => one.id === Number(id))

const byKey = found(({ params }, { loyalty }) =>
  loyalty.activities.find((one) => one.key === params.key),
)

/** A signed-out player has completed nothing. */
const asSeenBy = (request: SandboxRequest, activity: Activity) =>
  playerOf(request) ? activity : { ...activity, user_num_completions: 0 }

const credit: Handler = (request, world) => {
  const activity = activityOf(world, recordOf(request).activityId)
  if (!activity) return refuse(404, 'This activity does not exist.')

  const points = completeActivity(world, activity)
  if (!points) return refuse(400, 'You have reached the limit of this activity.')
  return { activityId: activity.id, num_points: points }
}

const submitCode: Handler = (request, world) => {
  const { codeValue, campaignId, campaignGroupId } = recordOf(request)
  const { campaigns, usedCodes } = world.loyalty
  const code = String(codeValue).toUpperCase()
  const campaign = campaigns.find(
    (one) =>
      one.codes.includes(code) &&
      (one.id === Number(campaignId) || one.groupId === Number(campaignGroupId)),
  )
  const activity = activityOf(world, campaign?.activityId)

  if (!campaign || !activity) return { message: 'This code is not valid.' }
  if (usedCodes.includes(code)) return { message: 'You have already used this code.' }
  usedCodes.push(code)
  return { num_points: completeActivity(world, activity), message: campaign.title }
}

const surveyOf = ({ loyalty }: World, id: unknown) =>
  loyalty.surveys.find((one) => one.activity_id === Number(id))

/** The same survey as its first generation sent it. */
function legacySurvey(survey: World['loyalty']['surveys'][number]) {
  const inputTypes = { text: 1, select_one: 2, select_multiple: 3 }
  return {
    ...survey,
    id: survey.activity_id,
    questions: survey.questions.map(({ id, value, question_type, required, answer_options }) => ({
      id,
      value,
      input_type_id: inputTypes[question_type as keyof typeof inputTypes],
      can_skip: !required,
      options: answer_options,
    })),
  }
}

/** Points are for the first answers only; later ones replace them. */
function saveAnswers(world: World, id: unknown, answers: unknown) {
  const activity = activityOf(world, id)
  if (!activity || !Array.isArray(answers)) return undefined
  world.loyalty.surveyAnswers[activity.id] = answers
  return completeActivity(world, activity)
}

const submitPoll: Handler = (request, world) => {
  const { pollResponse, pollId } = recordOf(request)
  const { poll, pollCounts } = world.loyalty
  const activity = activityOf(world, pollId)
  const chosen = poll.question.answer_options.findIndex(({ id }) => id === Number(pollResponse))
  if (activity?.id !== poll.activity_id || chosen < 0) return refuse(400, 'Unknown poll answer')

  const body = {
    results: poll.question.answer_options.map(({ id, value, display_order }, index) => ({
      id,
      value,
      display_order,
      responses: pollCounts[index],
    })),
    total_responses: pollCounts.reduce((sum, count) => sum + count, 0),
    points_awarded: completeActivity(world, activity),
  }
  pollCounts[chosen] = (pollCounts[chosen] ?? 0) + 1
  return body
}

const submitQuiz: Handler = (request, world) => {
  const { quiz_response, quizId } = recordOf(request)
  const { quiz } = world.loyalty
  const activity = activityOf(world, quizId)
  if (activity?.id !== quiz.activity_id || !Array.isArray(quiz_response)) {
    return refuse(400, 'Unknown quiz')
  }

  const answers = quiz_response as { question_id: number; selected_answers?: number[] }[]
  const graded = quiz.questions.map(({ id, correct_answer }) => ({
    question_id: id,
    selected_answers: answers.find((one) => Number(one.question_id) === id)?.selected_answers ?? [],
    correct_answers: correct_answer,
  }))
  const score = graded.filter(
    ({ selected_answers, correct_answers }) =>
      selected_answers.length === correct_answers.length &&
      selected_answers.every((id) => correct_answers.includes(Number(id))),
  ).length

  const points_awarded = score >= quiz.minimum_score ? completeActivity(world, activity) : 0
  return { score, points_awarded, quiz_response: graded }
}

const uploadPhoto: Handler = ({ headers, rawBody }, { loyalty }) => {
  const isForm = headers['content-type']?.startsWith('multipart/form-data; boundary=')
  if (!isForm || !rawBody.includes('name="multipartFile"; filename=')) {
    return new Reply(400, { errorKey: 'error.media.emptyFile' })
  }
  return { mediaKey: `photo-${loyalty.credits.length + 1}` }
}

const api = '/loyalty/api'

export const loyaltyRoutes: Routes = {
  'GET /loyalty/management/health': () => ({ status: 'UP' }),

  [`GET ${api}/user/points`]: forPlayer((_request, { loyalty: { points } }) => ({
    id: 7001,
    redeemable_points: points.redeemable,
    total_points: points.total,
    activities: [],
  })),

  [`GET ${api}/activity/user`]: forPlayer((request, { loyalty }) => {
    const size = Number(request.query.get('size')) || loyalty.activities.length
    const start = (Number(request.query.get('page')) || 0) * size
    return loyalty.activities.slice(start, start + size)
  }),
  [`GET ${api}/v1/activities`]: (request, { loyalty }) =>
    loyalty.activities.map((one) => asSeenBy(request, one)),
  [`GET ${api}/user/activity/:id`]: forPlayer(
    found(({ params }, world) => activityOf(world, params.id)),
  ),
  [`GET ${api}/activity/by-key/:key`]: byKey,
  [`GET ${api}/user/activity/by-key/:key`]: forPlayer(byKey),
  [`GET ${api}/activity/mappings`]: (_request, { loyalty }) => loyalty.mappings,
  [`GET ${api}/activity/mappings/:key`]: ({ params }, { loyalty }) =>
    loyalty.mappings.find((one) => one.activityKey === params.key),
  [`POST ${api}/v1/activities/credit`]: forPlayer(credit),

  [`GET ${api}/activity/campaign`]: ({ query }, { loyalty }) => {
    const id = Number(query.get('activity_id'))
    const campaign = loyalty.campaigns.find((one) => one.activityId === id)
    return campaign && { ...campaign, codes: undefined }
  },
  [`POST ${api}/user/code/submit`]: forPlayer(submitCode),
  [`POST ${api}/activity/user/upload-photo`]: forPlayer(uploadPhoto),

  [`GET ${api}/activity/survey`]: found(({ query }, world) => {
    const survey = surveyOf(world, query.get('activity_id'))
    return survey && legacySurvey(survey)
  }),
  [`GET ${api}/activity/survey/result`]: forPlayer(({ query }, { loyalty }) => {
    const answers = loyalty.surveyAnswers[Number(query.get('survey_id'))]
    return answers ? [{ survey_responses: answers }] : []
  }),
  [`POST ${api}/v1/survey`]: forPlayer((request, world) => {
    const { surveyId, responses } = recordOf(request)
    const num_points = saveAnswers(world, surveyId, responses)
    return num_points === undefined ? refuse(400, 'Unknown survey') : { num_points }
  }),

  [`GET ${api}/v2/survey/:id`]: found(({ params }, world) => surveyOf(world, params.id)),
  // A player who hasn't answered yet gets an empty body.
  [`GET ${api}/v2/survey/:id/result`]: forPlayer(({ params }, { loyalty }) => {
    const survey_response = loyalty.surveyAnswers[Number(params.id)]
    return survey_response && { survey_response }
  }),
  [`POST ${api}/v2/survey`]: forPlayer((request, world) => {
    const { activityId, survey_response } = recordOf(request)
    const points_awarded = saveAnswers(world, activityId, survey_response)
    return points_awarded === undefined ? refuse(400, 'Unknown survey') : { points_awarded }
  }),

  [`GET ${api}/v1/poll/:id`]: found(
    ({ params }, { loyalty: { poll } }) => poll.activity_id === Number(params.id) && poll,
  ),
  [`POST ${api}/v1/poll`]: forPlayer(submitPoll),
  [`GET ${api}/v1/quiz/:id`]: found(
    ({ params }, { loyalty: { quiz } }) => quiz.activity_id === Number(params.id) && quiz,
  ),
  [`POST ${api}/v1/quiz`]: forPlayer(submitQuiz),
}
