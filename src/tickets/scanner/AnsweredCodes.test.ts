import { AnsweredCodes } from './AnsweredCodes'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** The camera tells once a second what it sees. */
function watch(codes: AnsweredCodes, seconds: number, inSight: string[]) {
  for (let second = 0; second < seconds; second++) {
    jest.advanceTimersByTime(1000)
    codes.see(inSight)
  }
}

test('a ticket counts once more after it was out of sight for a while', () => {
  const codes = new AnsweredCodes()
  codes.startReading()
  codes.add('ticket_checker', '1')
  watch(codes, 60, ['1'])
  expect(codes.has('ticket_checker', '1')).toBe(true)

  watch(codes, 2, [])
  expect(codes.has('ticket_checker', '1')).toBe(true)
  watch(codes, 1, ['2'])
  expect(codes.has('ticket_checker', '1')).toBe(false)
})

test('each tab has answers of its own, and the ticket in sight stays known to both', () => {
  const codes = new AnsweredCodes()
  codes.startReading()
  codes.add('ticket_checker', '1')
  expect(codes.has('earn_and_enter', '1')).toBe(false)
  codes.add('earn_and_enter', '1')
  watch(codes, 10, ['1'])
  expect(codes.has('ticket_checker', '1')).toBe(true)
})

test('no time passes while a dialog is read', () => {
  const codes = new AnsweredCodes()
  const stopReading = codes.startReading()
  jest.advanceTimersByTime(1000)
  stopReading()
  codes.add('ticket_checker', '1')
  jest.advanceTimersByTime(60_000)

  codes.startReading()
  watch(codes, 1, ['1'])
  expect(codes.has('ticket_checker', '1')).toBe(true)
})
