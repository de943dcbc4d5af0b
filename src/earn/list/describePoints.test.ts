import { describePoints } from './describePoints'

test.each([
  [{ points: 100 }, 0, 'EARN: 100 PTS'],
  [{ points: 1 }, 0, 'EARN: 1 PT'],
  [{ points: 100, isPlayForFunOnly: true }, 200, 'EARN: (100) 200 PTS'],
  [{ points: 100, isPlayForFunOnly: true }, 0, 'EARN 0 PTS'],
  [{ points: 50, isInformationOnly: true }, 0, 'EARN: 50 PTS'],
  [{ isInformationOnly: true }, 0, 'DID YOU KNOW!'],
  [{}, 200, 'EARN PTS'],
])('%j with a bonus of %p: %s', (activity, bonusPoints, caption) => {
  const { prefix, regularPoints, text } = describePoints(activity, bonusPoints)
  expect(prefix + (regularPoints ? `(${regularPoints}) ` : '') + text).toBe(caption)
})
