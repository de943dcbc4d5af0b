import { describeChoice, type DrawingChoice } from './describeChoice'

const customMessage = 'Leave my {{entries}} entry out of {{name}}, not {{name}}.'

test.each<[entries: number, choice: Partial<DrawingChoice>, message: string]>([
  [3000, { optOutMessage: customMessage }, 'Leave my 3,000 entries out of Winter, not {{name}}.'],
  [1, { optOutMessage: customMessage }, 'Leave my 1 entry out of Winter, not {{name}}.'],
  [0, { optOutMessage: customMessage }, 'Leave my  entry out of Winter, not {{name}}.'],
  [
    1,
    { optOutMessage: customMessage, drawName: 'The $&#39;s' },
    "Leave my 1 entry out of The $'s, not {{name}}.",
  ],
  [1, {}, 'You have chosen to opt-out of 1 entry for the Winter drawing.'],
  [0, {}, 'You have chosen to opt-out of 0 entry for the Winter drawing.'],
  [2, { optOut: false }, 'You have chosen to opt-in to 2 entries for the Winter drawing.'],
  [
    2,
    { optOut: false, optOutMessage: customMessage, drawName: 'The $&#39;s' },
    "You have chosen to opt-in to 2 entries for the The $'s drawing.",
  ],
])('describes the choice for %i entries with %j', (entries, choice, message) => {
  expect(describeChoice({ optOut: true, drawName: 'Winter', entries, ...choice })).toBe(message)
})
