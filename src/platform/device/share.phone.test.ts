import { File } from 'expo-file-system'
import { NativeModules } from 'react-native'
import { share } from './share'

const { open: openShareSheet } = NativeModules.RNShare
const text = { title: 'Harvest of Cash', message: 'Enter today' }

beforeEach(() => openShareSheet.mockClear())

test('a picture is shared together with its text', async () => {
  jest.spyOn(File, 'downloadFileAsync').mockImplementation(async (_, target) => {
    ;(target as File).writeSync('Hello')
    return target as File
  })
  await share({ ...text, picture: 'https://lottery.example/harvest.jpg' })
  expect(openShareSheet).toHaveBeenCalledWith(
    expect.objectContaining({ ...text, url: 'data:image/png;base64,SGVsbG8=' }),
  )
})

test('sharing succeeds even if the player cancels', async () => {
  openShareSheet.mockResolvedValueOnce({ success: false })
  await share(text)
  expect(openShareSheet).toHaveBeenCalledTimes(1)
})

test('sharing fails if the picture is missing', async () => {
  jest.spyOn(File, 'downloadFileAsync').mockRejectedValue(new Error('Not found'))
  await expect(share({ ...text, picture: '' })).rejects.toThrow('Not found')
  expect(openShareSheet).not.toHaveBeenCalled()
})
