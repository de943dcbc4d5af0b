import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { RemoteConstants } from '../../foundation/config/RemoteConstants'
import { deviceInfo } from '../../platform/device/deviceInfo'
import { checkForUpdate, showAppUpdate } from './checkForUpdate'
import { UpdateApppModal } from './UpdateApppModal'

test.each([
  ['120', '119', true],
  ['119', '119', false],
  ['9', '10', false],
  ['', '119', false],
  ['120', '', false],
])('latest build "%s", installed "%s": update %p', (latest, installed, isOffered) => {
  showAppUpdate.set(false)
  RemoteConstants.internals = { ANDROID_LATEST_BUILD: latest, IOS_LATEST_BUILD: '999' }
  deviceInfo.buildNumber = installed
  checkForUpdate()
  expect(showAppUpdate.get()).toBe(isOffered)
})

test.each([
  ['0', ['LATER', 'UPDATE NOW']],
  ['1', ['UPDATE NOW']],
  ['true', ['UPDATE NOW']],
  [undefined, ['UPDATE NOW']],
])('an update with FORCE_UPDATE %p offers %p', async (forceUpdate, labels) => {
  const onUpdate = jest.fn()
  render(
    <UpdateApppModal visible forceUpdate={forceUpdate} onUpdate={onUpdate} onDismiss={jest.fn()} />,
  )
  const buttons = await screen.findAllByRole('button')
  expect(buttons.map((button) => button.textContent)).toEqual(labels)
  await userEvent.click(screen.getByRole('button', { name: 'UPDATE NOW' }))
  expect(onUpdate).toHaveBeenCalledTimes(1)
})
