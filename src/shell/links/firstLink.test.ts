import { NavigationUtil } from '../../foundation/navigation/NavigationUtil'
import { recordingStore } from '../../testing/recordingStore'
import { tellNavigationReady } from './navigationReady'
import { setupDeepLinking } from './setupDeepLinking'

// Nothing is drawn: the message may come before.
jest.mock('expo', () => ({ registerRootComponent() {} }))
jest.mock('../App', () => ({}))

const settle = () => new Promise((resolve) => setTimeout(resolve, 20))

test('a link that opens the app waits for somebody to hear it, and for the navigation', async () => {
  const navigate = jest.spyOn(NavigationUtil, 'navigate').mockImplementation()
  require('../../../index')
  window.dispatchEvent(new CustomEvent('DeepLinkEvent', { detail: 'WhereToPlay' }))
  recordingStore().dispatch(setupDeepLinking())
  await settle()
  expect(navigate).not.toHaveBeenCalled()

  tellNavigationReady()
  await settle()
  expect(navigate.mock.calls.map(([route]) => route)).toEqual(['Drawer'])
})
