import { RemoteConstants } from '../foundation/config/RemoteConstants'
import { displayOutageBanner } from './outageNotice'

const notice = {
  flag: 'true',
  startDate: '2026-03-01T10:00:00',
  body: 'Sign-in is down',
  displayTime: 5000,
}
const shownNotice = { showOutageBanner: true, body: 'Sign-in is down', displayTime: 5000 }
const hiddenNotice = { ...shownNotice, showOutageBanner: false }
const noNotice = { showOutageBanner: false, body: '', displayTime: 30_000 }

beforeEach(() => jest.useFakeTimers({ now: Date.parse('2026-03-01T12:00:00.900Z') }))
afterEach(() => jest.useRealTimers())

test.each([
  ['without an end is shown', {}, shownNotice],
  ['that ends this second is shown', { endDate: '2026-03-01T12:00:00Z' }, shownNotice],
  ['that ended a second ago is hidden', { endDate: '2026-03-01T11:59:59' }, hiddenNotice],
  ['that starts later, in UTC, is hidden', { startDate: '2026-03-01T12:30:00' }, hiddenNotice],
  ['with an invalid start is hidden', { startDate: 'soon' }, hiddenNotice],
  ['with an invalid end is hidden', { endDate: 'later' }, hiddenNotice],
  [
    'without a display time is shown without a time limit',
    { displayTime: undefined },
    { ...shownNotice, displayTime: undefined },
  ],
  ['is ignored if its flag is not the string "true"', { flag: true }, noNotice],
  ['without a start is ignored', { startDate: '' }, noNotice],
])('a notice %s', async (_, changes, expected) => {
  RemoteConstants.internals.OUTAGE_BANNER_CONFIG = JSON.stringify({ ...notice, ...changes })
  await expect(displayOutageBanner()).resolves.toEqual(expected)
})

test('a missing notice shows nothing', async () => {
  RemoteConstants.internals.OUTAGE_BANNER_CONFIG = ''
  await expect(displayOutageBanner()).resolves.toEqual(noNotice)
})

test('an unreadable notice is an error', async () => {
  RemoteConstants.internals.OUTAGE_BANNER_CONFIG = '{"flag": "true"'
  await expect(displayOutageBanner()).rejects.toThrow(SyntaxError)
})
