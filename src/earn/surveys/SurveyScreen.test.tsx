import { screen, waitFor, within } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { renderActivity } from '../../testing/renderActivity'
import { withSandbox } from '../../testing/sandbox'
import { SurveyScreen, SurveyScreenV2 } from './SurveyScreen'

const sandbox = withSandbox()

const press = async (role: string, name: string) =>
  userEvent.click(await screen.findByRole(role, { name }))
const sentTo = (path: string) =>
  sandbox.requests().filter((request) => request.method === 'POST' && request.path.endsWith(path))

const classic = {
  Screen: SurveyScreen,
  activityId: 1010,
  fill: async () => {
    await press('radio', 'A lot')
    await press('checkbox', 'Weekends')
    await press('checkbox', 'Weekdays')
  },
  path: '/v1/survey',
  refusal: 'Failed to save survey, please try again!',
  body: {
    surveyId: 1010,
    responses: [
      { id: '10100', value: 'A lot' },
      { id: '10101', value: 'Weekends|Weekdays' },
    ],
  },
}
const modern = {
  Screen: SurveyScreenV2,
  activityId: 1009,
  fill: async () => {
    const option = await screen.findByRole('option', { name: 'Bait & tackle' })
    await userEvent.selectOptions(screen.getByRole('combobox'), option)
    await press('checkbox', 'Fast Play')
    await press('checkbox', 'Draw Games')
  },
  path: '/v2/survey',
  refusal: 'Closed',
  body: {
    activityId: 1009,
    survey_response: [
      { question_id: '10090', selected_answers: ['3'] },
      { question_id: '10091', selected_answers: ['3', '2'] },
    ],
  },
}

test.each([
  ['first', classic, 30],
  ['second', modern, 40],
])(
  'a survey of the %s generation is sent once complete, keeps refused answers, and earns points once',
  async (_name, { Screen, activityId, fill, path, refusal, body }, points) => {
    const { open, routeInView } = renderActivity(Screen)
    open({ activityId })
    const submit = await screen.findByRole<HTMLButtonElement>('button', { name: 'Submit' })
    expect(submit.disabled).toBe(true)
    screen.getByText('Please answer fully in order to earn points.')
    await fill()

    sandbox.fail({ path, status: 503, body: { title: 'Closed' }, times: 1 })
    await press('button', 'Submit')
    await screen.findByText(refusal)
    await press('button', 'OK')

    sandbox.fail({ path, delayMs: 100 })
    await userEvent.dblClick(screen.getByRole('button', { name: 'Submit' }))
    const dialog = await screen.findByRole('dialog', { name: /Points Earned!/ })
    within(dialog).getByText(String(points))
    expect(sentTo(path)).toHaveLength(2)
    expect(sentTo(path).at(-1)?.body).toMatchObject(body)
    await press('button', 'OK')
    await waitFor(() => expect(routeInView()).toBe('List'))

    open({ activityId })
    await press('button', 'Submit')
    await screen.findByRole('alertdialog', { name: 'Updated!' })
    await press('button', 'OK')
  },
)

test('a survey that can be answered only once shows no questions the second time', async () => {
  const { open, routeInView } = renderActivity(SurveyScreenV2)
  open({ activityId: 1028 })
  await press('radio', 'No')
  await press('button', 'Submit')
  await press('button', 'OK')
  await waitFor(() => expect(routeInView()).toBe('List'))

  open({ activityId: 1028 })
  await screen.findByText('Maximum limit reached!')
  expect(screen.queryByRole('radio')).toBeNull()
})

test('a survey that can’t be loaded says so, and is loaded once more', async () => {
  sandbox.fail({ path: '/v2/survey/1028', body: { questions: 'none' }, times: 1 })
  const { open } = renderActivity(SurveyScreenV2)
  open({ activityId: 1028 })
  await press('button', 'Refresh')
  await screen.findByRole('radio', { name: 'No' })
})
