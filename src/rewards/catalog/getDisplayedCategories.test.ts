import { createList } from '../../core/models/createList'
import { Reward } from '../../core/models/loyalty/Reward'
import { RewardList } from '../../core/models/loyalty/RewardList'
import { getDisplayedCategories } from './getDisplayedCategories'

const categoriesNamed = (...names: string[]) => names.map((name, id) => ({ id: id + 1, name }))

test.each([
  ['keep their order', ['Travel', 'Draw'], [1, 2], [], ['Travel', 'Draw']],
  ['without rewards are left out', ['Travel', 'Draw', 'Tokens'], [2], ['SWEEPSTAKES_V1'], ['Draw']],
  ['whose feature is off are left out', ['Tokens', 'Draw'], [1, 2], ['OTHER'], ['Draw']],
  [
    'end with the tokens, which appear only once',
    ['Tokens', 'Draw', 'Tokens', 'tokens'],
    [1, 2, 3, 4],
    ['SWEEPSTAKES_V1'],
    ['Draw', 'tokens', 'Tokens'],
  ],
])('categories %s', (_, names, idsWithReward, flags, expected) => {
  const rewards = idsWithReward.map((id) => Reward.JsonToReward({ category_id: String(id) }))
  const displayed = getDisplayedCategories(
    categoriesNamed(...names),
    createList(RewardList, rewards),
    flags,
  )
  expect(displayed.map(({ name }) => name)).toEqual(expected)
  expect(new Set(displayed.map(({ id }) => id)).size).toBe(displayed.length)
})
