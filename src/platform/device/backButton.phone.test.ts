import { BackHandler, DeviceEventEmitter } from 'react-native'
import { onBackButton } from './backButton'

test('the last listener is asked first; a press that all pass over leaves the app', () => {
  const exitApp = jest.spyOn(BackHandler, 'exitApp')
  const asked: string[] = []
  const listen = (name: string, answer: boolean | null | undefined) =>
    onBackButton(() => {
      asked.push(name)
      return answer
    })
  const stopScreen = listen('screen', true)
  listen('menu', undefined)
  listen('dialog', null)

  DeviceEventEmitter.emit('hardwareBackPress')
  expect(asked).toEqual(['dialog', 'menu', 'screen'])
  expect(exitApp).not.toHaveBeenCalled()

  stopScreen()
  DeviceEventEmitter.emit('hardwareBackPress')
  expect(exitApp).toHaveBeenCalledTimes(1)
})
