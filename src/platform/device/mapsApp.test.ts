import { deviceInfo } from './deviceInfo'
import { mapsUrl } from './mapsApp.ts'

test.each([
  ['android', 'geo:40.9,-77.6?center=40.9,-77.6&q=40.9,-77.6&z=16'],
  ['ios', 'maps://?q=40.9,-77.6'],
] as const)('a place has a URL for the maps app of %s', (os, url) => {
  jest.replaceProperty(deviceInfo, 'os', os)
  expect(mapsUrl({ latitude: 40.9, longitude: -77.6 })).toBe(url)
})
