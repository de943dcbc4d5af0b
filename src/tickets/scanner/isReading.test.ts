import { isReading, type InFront } from './isReading'

const nothing: InFront = {
  isFocused: true,
  isCameraOn: true,
  isBusy: false,
  isDialogOpen: false,
}

test.each<[what: string, change: Partial<InFront>, isReading: boolean]>([
  ['nothing', {}, true],
  ['a verdict, a result, the help or an outage', { isDialogOpen: true }, false],
  ['a ticket under way', { isBusy: true }, false],
  ['a camera that is starting', { isCameraOn: false }, false],
  ['the form for typed tickets, a small game or a promotion', { isFocused: false }, false],
  ['the result of a ticket that was typed', { isFocused: false, isDialogOpen: true }, false],
])('with %s in front', (_, change, expected) => {
  expect(isReading({ ...nothing, ...change })).toBe(expected)
})
