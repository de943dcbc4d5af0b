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

test('a question and its options are texts, also those of digits alone', async () => {
  const options = [{ id: 1, value: 18 }]
  const question = { id: 1, value: 21, options, answer_options: options }
  sandbox.fail({ path: '/loyalty/api', body: { questions: [question], question } })
  const texts = { value: '21', options: [{ value: '18' }], answer_options: [{ value: '18' }] }
  for (const load of ['getSurveyV2', 'getQuiz'] as const) {
    expect((await LoyaltyService[load](1)).questions).toMatchObject([texts])
  }
  expect((await LoyaltyService.getPoll(1)).question).toMatchObject(texts)
})

test('a question without options has an empty list of them', async () => {
  sandbox.fail({ path: '/loyalty/api', body: { questions: [{ ...asked, answer_options: null }] } })
  const { questions } = await LoyaltyService.getSurveyV2(1)
  expect(questions[0]?.answer_options).toEqual([])
})
