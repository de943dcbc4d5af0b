import { withSandbox } from '../../testing/sandbox'
import { signIn } from '../../testing/signIn'
import { LoyaltyService } from './LoyaltyService'

const sandbox = withSandbox()
beforeEach(() => signIn())

const asked = { id: 1, value: 'Why?' }

test.each([
  ['a survey without questions', { questions: [] }],
  ['nothing', null],
  ['a text for the questions', { questions: 'Why?' }],
  ['a text for a question', { questions: ['Why?'] }],
  ['a text for the options', { questions: [{ ...asked, options: 'A', answer_options: 'A' }] }],
])('%s is a failed answer', async (_name, body) => {
  sandbox.fail({ path: '/loyalty/api', body })
  for (const load of ['getSurvey', 'getSurveyV2', 'getQuiz'] as const) {
    await expect(LoyaltyService[load](1)).rejects.toThrow('could not be read')
  }
})

test('a poll without its question is a failed answer', async () => {
  sandbox.fail({ path: '/loyalty/api', body: { title: 'Poll' } })
  await expect(LoyaltyService.getPoll(1)).rejects.toThrow('could not be read')
})

test('a question without options has an empty list of them', async () => {
  sandbox.fail({ path: '/loyalty/api', body: { questions: [{ ...asked, answer_options: null }] } })
  const { questions } = await LoyaltyService.getSurveyV2(1)
  expect(questions[0]?.answer_options).toEqual([])
})
