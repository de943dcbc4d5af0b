import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { RemoteConstants } from '../../foundation/config/RemoteConstants'
import { deviceInfo } from '../../platform/device/deviceInfo'
import { checkForUpdate, showAppUpdate } from './checkForUpdate'
import { UpdateApppModal } from './UpdateApppModal'

test.each([
  ['offered', '120', '119'],
  ['not offered', '119', '119'],
  ['not offered', '9', '10'],
  ['not offered', '', '119'],
  ['not offered', '120', ''],
])('an update is %s if the latest build is "%s" and the installed build "%s"', (...row) => {
  const [verdict, latest, installed] = row
  showAppUpdate.set(false)
  RemoteConstants.internals = { ANDROID_LATEST_BUILD: latest, IOS_LATEST_BUILD: '999' }
  deviceInfo.buildNumber = installed
  checkForUpdate()
  expect(showAppUpdate.get()).toBe(verdict === 'offered')
})

test.each([
  ['0', ['LATER', 'UPDATE NOW']],
  ['1', ['UPDATE NOW']],
  ['true', ['UPDATE NOW']],
  [undefined, ['UPDATE NOW']],
])('with FORCE_UPDATE %p, the update dialog has the buttons %j', async (forceUpdate, labels) => {
  const onUpdate = jest.fn()
  render(
    <UpdateApppModal visible forceUpdate={forceUpdate} onUpdate={onUpdate} onDismiss={jest.fn()} />,
  )
  const buttons = await screen.findAllByRole('button')
  expect(buttons.map((button) => button.textContent)).toEqual(labels)
  await userEvent.click(screen.getByRole('button', { name: 'UPDATE NOW' }))
  expect(onUpdate).toHaveBeenCalledTimes(1)
})
