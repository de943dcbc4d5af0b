import { act, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { NavigationUtil } from '../foundation/navigation/NavigationUtil'
import { initialState } from '../store/slices/authentication'
import { renderApp } from '../testing/renderApp'

const tabs = () => screen.getAllByRole('tab').map((tab) => tab.textContent?.replace(/\W*/, ''))

test('the tabs follow the sign-in and the features', () => {
  renderApp()
  expect(tabs()).toEqual(['HOME', 'BUY', 'EARN', 'REWARDS', 'SIGN IN'])
})

test('a player of the vendor has an account; draw games make the second tab a games tab', () => {
  const authTokens = { neo: { userToken: 'token', userKey: '7' } }
  renderApp(
    { authentication: { ...initialState(), authTokens } },
    { authorizedFlags: ['DRAW_GAMES'] },
  )
  expect(tabs()).toEqual(['HOME', 'GAMES', 'EARN', 'REWARDS', 'ACCOUNT'])
})

test('the games keep their place while other tabs are open, the others start anew', async () => {
  renderApp()
  const open = (name: string) => userEvent.click(screen.getByRole('tab', { name }))
  const current = () => NavigationUtil.getCurrentRoute()?.name

  await open('Buy Tab')
  act(() => NavigationUtil.navigate('BuyGameScreen'))
  await open('Rewards Tab')
  act(() => NavigationUtil.navigate('PastDrawsScreen'))
  expect(current()).toBe('PastDrawsScreen')

  await open('Buy Tab')
  expect(current()).toBe('BuyGameScreen')
  await open('Rewards Tab')
  expect(current()).toBe('Rewards')
})
