import { describePoints } from './describePoints'

test.each([
  ['an activity', 'EARN: 100 PTS', { points: 100 }, 0],
  ['an activity for one point', 'EARN: 1 PT', { points: 1 }, 0],
  ['a campaign', 'EARN: (100) 200 PTS', { points: 100, isPlayForFunOnly: true }, 200],
  ['a game just for fun', 'EARN 0 PTS', { points: 100, isPlayForFunOnly: true }, 0],
  ['information that earns points', 'EARN: 50 PTS', { points: 50, isInformationOnly: true }, 0],
  ['information without points', 'DID YOU KNOW!', { isInformationOnly: true }, 0],
  ['a campaign without regular points', 'EARN PTS', {}, 200],
])('the caption of %s is "%s"', (_name, caption, activity, bonusPoints) => {
  const { prefix, regularPoints, text } = describePoints(activity, bonusPoints)
  expect(prefix + (regularPoints ? `(${regularPoints}) ` : '') + text).toBe(caption)
})
