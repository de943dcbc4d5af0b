import { constants } from '../../foundation/config/constants'
import { isFeatured, sortHomeFeature } from './sortHomeFeature'

beforeEach(() => void jest.replaceProperty(constants, 'HOME_FEATURED_CONTENT_KEY', 'home'))
afterEach(() => jest.restoreAllMocks())

test.each([[{ home: '1' }], [{ home: 1 as never }], [{ home: '1st' }]])(
  'a reward with the extra data %j is featured',
  (extra_data) => {
    expect(isFeatured({ extra_data })).toBe(true)
  },
)

test.each([[{ home: '10' }], [{ home: 'true' }], [Object.create({ home: '1' })], [null]])(
  'a reward with the extra data %j is not featured',
  (extra_data) => {
    expect(isFeatured({ extra_data })).toBe(false)
  },
)

test('sorts featured rewards first, and newer rewards before older ones', () => {
  const aReward = (id: string, date_start?: number, home?: string) => ({
    id,
    date_start,
    extra_data: { home },
  })
  const rewards = [
    aReward('undated'),
    aReward('old', 1_700_000_000),
    aReward('old star', 1_600_000_000, '1'),
    aReward('new', 1_790_000_000),
    aReward('star', 1_700_000_000, '1'),
  ]
  const ids = (list: { id: string }[]) => list.map(({ id }) => id)

  expect(ids(sortHomeFeature(rewards))).toEqual(['star', 'old star', 'new', 'old', 'undated'])
  expect(rewards[0]?.id).toBe('undated')
})
