import { describeChoice } from './describeChoice'

const optOutMessage = 'Leave my {{entries}} entry out of {{name}}, not {{name}}.'

test.each([
  ['several entries', 3000, 'Winter', 'Leave my 3,000 entries out of Winter, not {{name}}.'],
  ['one entry', 1, 'Winter', 'Leave my 1 entry out of Winter, not {{name}}.'],
  ['no entries', 0, 'Winter', 'Leave my  entry out of Winter, not {{name}}.'],
  [
    'a name with special characters',
    1,
    'The $&#39;s',
    "Leave my 1 entry out of The $'s, not {{name}}.",
  ],
])('fills in the drawing’s own message for %s', (_name, entries, drawName, message) => {
  expect(describeChoice({ optOut: true, drawName, entries, optOutMessage })).toBe(message)
})

test.each([
  [true, 1, 'You have chosen to opt-out of 1 entry for the Winter drawing.'],
  [true, 0, 'You have chosen to opt-out of 0 entry for the Winter drawing.'],
  [false, 2, 'You have chosen to opt-in to 2 entries for the Winter drawing.'],
])('with optOut %p and %i entries, the default message is "%s"', (optOut, entries, message) => {
  expect(describeChoice({ optOut, drawName: 'Winter', entries })).toBe(message)
})

test('a drawing with only a message for opting out uses the default for opting in', () => {
  const choice = { optOut: false, drawName: 'The $&#39;s', entries: 2, optOutMessage }
  expect(describeChoice(choice)).toBe(
    "You have chosen to opt-in to 2 entries for the The $'s drawing.",
  )
})
