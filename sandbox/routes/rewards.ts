import type { Reward } from '../data/rewards.ts'
import { drawBarcode } from '../pictures/drawBarcode.ts'
import { pageOf, recordOf, Reply, type Handler, type Routes } from '../http.ts'
import { refuse } from '../refuse.ts'
import { revealGame } from '../revealGame.ts'
import { forPlayer } from '../tokens.ts'
import type { World } from '../world.ts'

const now = () => Math.floor(Date.now() / 1000)
const isActive = (reward: Reward) => !!reward.no_end_date || reward.date_end > now()

const rewardOf = ({ rewards }: World, id: unknown) =>
  rewards.rewards.find((one) => one.id === String(id))

const listRewards =
  (activeOnly: boolean): Handler =>
  ({ query }, { rewards }) =>
    activeOnly || query.get('activeOnly') ? rewards.rewards.filter(isActive) : rewards.rewards

const getReward: Handler = ({ params }, world) =>
  rewardOf(world, params.id) ?? refuse(404, 'This reward does not exist.')

function nextCode({ rewards }: World, { id, gives }: Reward) {
  const code = ++rewards.lastCode
  return gives === 'coupon' ? `COUPON|K${id}|${901_000_000 + code}|ORV-${code}` : String(code)
}

const redeem: Handler = (request, world) => {
  const { rewardId, quantity } = recordOf(request)
  const { rewards, loyalty } = world
  const reward = rewardOf(world, rewardId)
  const count = Number(quantity)
  if (!reward || !isActive(reward)) return refuse(404, 'This reward is no longer available.')
  if (!Number.isInteger(count) || count < 1) return refuse(400, 'Please choose a quantity.')
  if (count > reward.current_quantity) return refuse(400, 'This reward is sold out.')

  const redeemed = rewards.redemptions
    .filter((one) => one.reward_id === reward.id)
    .reduce((sum, one) => sum + one.quantity, 0)
  if (reward.max_per_user !== null && redeemed + count > reward.max_per_user) {
    return refuse(400, `You can redeem this reward ${reward.max_per_user} times.`)
  }
  const points = count * reward.num_points
  if (points > loyalty.points.redeemable) return refuse(400, 'You do not have enough points.')

  loyalty.points.redeemable -= points
  reward.current_quantity -= count
  if (reward.remaining_coupons) reward.remaining_coupons -= count
  if (reward.sweepstake_winners) {
    rewards.entries[reward.id] = (rewards.entries[reward.id] ?? 0) + count
  }

  const hasCodes = reward.gives === 'coupon' || reward.gives === 'code'
  const codes = hasCodes ? Array.from({ length: count }, () => nextCode(world, reward)) : []
  const digital_download = reward.gives === 'download' ? `reward-${reward.id}.pdf` : null
  rewards.redemptions.unshift({
    reward_id: reward.id,
    reward_title: reward.title,
    date_created: String(now()),
    total_points_redeemed: points,
    quantity: count,
    codes: codes.map((code) => ({ code })),
    digital_download,
    image: reward.image,
    description: reward.description,
    category_id: reward.category_id,
    extra_data: reward.extra_data,
  })
  return { codes, digital_download }
}

/** The kinds of the reward service, which no screen lists. */
const catalogueReward = (reward: Reward) => ({
  id: Number(reward.id),
  key: `K${reward.id}`,
  type: reward.gives === 'coupon' ? 'COUPON' : reward.sweepstake_winners ? 'DRAW' : 'CODE',
  featured: reward.featured_order_num !== null,
})

const listCatalogue: Handler = ({ query }, { rewards }) => {
  const type = query.get('type.equals') ?? query.get('type')
  const featured = query.get('featured.equals') ?? query.get('featured')
  return rewards.rewards
    .filter(isActive)
    .map(catalogueReward)
    .filter((one) => !type || one.type === type)
    .filter((one) => !featured || String(one.featured) === featured)
}

const getCatalogueReward: Handler = ({ params }, world) => {
  const reward = rewardOf(world, params.id)
  return reward ? catalogueReward(reward) : refuse(404, 'This reward does not exist.')
}

const redeemFromCatalogue: Handler = (request, world) =>
  redeem({ ...request, body: { ...recordOf(request), rewardId: request.params.id } }, world)

const byCouponKey = ({ rewards }: World, key: unknown) =>
  rewards.rewards.find((one) => one.gives && `K${one.id}` === key)

const play = (state: string): Handler =>
  forPlayer((request, { rewards }) => {
    const token = String(recordOf(request).digitalRevealToken)
    rewards.reveals[token] = state
    return { digitalRevealToken: token, status: state }
  })

const listTransactions: Handler = ({ query }, { rewards }) => {
  const type = query.get('type')
  return pageOf(
    rewards.transactions.filter((one) => !type || one.type === type),
    query,
  )
}

const barcode: Handler = ({ params }) =>
  new Reply(200, drawBarcode(params.value ?? ''), { 'content-type': 'image/png' })

const loyalty = '/loyalty/api'
const service = '/reward/api'

export const rewardsRoutes: Routes = {
  [`GET ${loyalty}/reward/categories`]: (_request, { rewards }) => rewards.categories,
  [`GET ${loyalty}/rewards`]: listRewards(false),
  [`GET ${loyalty}/user/rewards`]: forPlayer(listRewards(true)),
  [`GET ${loyalty}/rewards/:id`]: getReward,
  [`GET ${loyalty}/user/reward/entries/:id`]: forPlayer(
    ({ params }, { rewards }) => rewards.entries[params.id ?? ''] ?? 0,
  ),
  [`POST ${loyalty}/user/rewards/redeem`]: forPlayer(redeem),

  [`GET ${service}/v1/rewards`]: listCatalogue,
  [`GET ${service}/v2/rewards`]: listCatalogue,
  [`GET ${service}/v2/user/rewards`]: forPlayer(listCatalogue),
  [`GET ${service}/v1/rewards/:id`]: getCatalogueReward,
  [`GET ${service}/v1/rewards/:id/player`]: forPlayer(getCatalogueReward),
  [`POST ${service}/v1/rewards/:id/redeem`]: forPlayer(redeemFromCatalogue),
  [`POST ${service}/v2/rewards/:id/redeem`]: forPlayer(redeemFromCatalogue),
  [`POST ${service}/v1/rewards/:id/redeem/free`]: forPlayer(({ params }, { rewards }) => {
    const id = params.id ?? ''
    rewards.entries[id] = (rewards.entries[id] ?? 0) + 1
    return { entries: rewards.entries[id] }
  }),

  'GET /code/api/v1/redemption/:key': ({ params }, world) => ({
    remaining: byCouponKey(world, params.key)?.current_quantity ?? 0,
  }),
  'POST /code/api/v1/redeem': forPlayer((request, world) => {
    const reward = byCouponKey(world, recordOf(request).key)
    if (!reward?.current_quantity) return refuse(400, 'There are no codes left.')
    reward.current_quantity--
    return { code: String(++world.rewards.lastCode), digital_download: null }
  }),

  'GET /inventory/api/v1/coupons/:key': ({ params }, world) => {
    const reward = byCouponKey(world, params.key)
    if (!reward) return refuse(404, 'This coupon does not exist.')
    return { description: reward.title, validDates: 'Valid for 60 days' }
  },
  'GET /inventory/api/v1/coupons/render/:key/:value': barcode,
  'GET /inventory/api/v1/coupons/render/:key/:value/:printed': barcode,

  'PUT /interactive/api/game/start': play('STARTED'),
  'PUT /interactive/api/game/end': play('ENDED'),
  'PUT /interactive/api/game/skip': play('SKIPPED'),
  'PUT /interactive/api/game/play-for-fun/:key': ({ params: { key = '' } }) =>
    revealGame({ name: 'Acorn', gameId: key, retailPrice: 0 }),

  'GET /ledger/api/v1/transaction': forPlayer(listTransactions),
  'GET /ledger/api/v1/transaction/loyalty': forPlayer(listTransactions),
}
