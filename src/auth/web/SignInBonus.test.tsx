import { screen, waitFor } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { getAccount } from '../../actions/signIn/account'
import { getSignInActivity } from '../../actions/activities/keyedActivities'
import { errorService } from '../../foundation/errorService'
import { renderScreen } from '../../testing/renderScreen'
import { withSandbox } from '../../testing/sandbox'
import { signIn } from '../../testing/signIn'
import { SignInBonus } from './SignInBonus'

const sandbox = withSandbox()
const onDone = jest.fn()

beforeEach(() => {
  signIn()
  onDone.mockClear()
  jest.spyOn(errorService, 'logException').mockImplementation()
})
afterEach(() => jest.restoreAllMocks())

function openBonus() {
  const { store, unmount } = renderScreen(() => <SignInBonus onDone={onDone} />)
  store.dispatch(getAccount())
  store.dispatch(getSignInActivity())
  return unmount
}

const credits = () => sandbox.requests().filter(({ path }) => path.endsWith('/activities/credit'))

test('the first sign-in brings points, and no later one does', async () => {
  const leave = openBonus()
  await screen.findByText('Sign-in Bonus!')
  expect(onDone).not.toHaveBeenCalled()
  await userEvent.click(screen.getByRole('button', { name: 'OK' }))
  expect(onDone).toHaveBeenCalledTimes(1)
  leave()

  openBonus()
  await waitFor(() => expect(onDone).toHaveBeenCalledTimes(2))
  expect(credits()).toHaveLength(1)
})

test('points that were not credited are not announced, and the player goes on', async () => {
  sandbox.fail({ path: '/activities/credit', status: 503 })
  openBonus()
  await waitFor(() => expect(onDone).toHaveBeenCalledTimes(1))
  expect(screen.queryByText('Sign-in Bonus!')).toBeNull()
})
