import { render, screen } from '@testing-library/react'
import { ProgressivePrize } from '../../core/models/promotions/ProgressivePrize'
import { Promotion, type PromotionBody } from '../../core/models/promotions/Promotion'
import { constants } from '../../foundation/config/constants'
import { describePromotion } from './describePromotion'
import { ListDrawCard } from './ListDrawCard'

afterEach(() => jest.restoreAllMocks())

const jackpot = { id: 1, value: 1_250_000, ceiling: 1_250_000, multipler: 0.25 }

test.each([
  [
    'an ended promotion',
    'its end and its jackpot',
    '2020-01-01',
    jackpot,
    true,
    ['DRAWING ENDED', 'Jackpot: $1,250,000.00'],
  ],
  [
    'an ended promotion whose end is hidden',
    'the reached maximum and its jackpot',
    '2020-01-01',
    jackpot,
    false,
    ['MAX JACKPOT!', 'Jackpot: $1,250,000.00'],
  ],
  [
    'a promotion with a fixed prize',
    'its description',
    '2099-01-01',
    { ...jackpot, ceiling: 0, multipler: 0 },
    true,
    ["It's on"],
  ],
])('the card of %s shows only %s', (...row) => {
  const [, , entryEnd, prize, showsEnd, texts] = row
  jest.replaceProperty(constants, 'SHOW_PROMOTION_ENDED', showsEnd)
  const body = { id: 1, name: 'Harvest', description: 'It&#39;s on', entryEnd }
  const promotion = new Promotion(body as PromotionBody)
  promotion.progressivePrize = new ProgressivePrize(prize)

  render(<ListDrawCard data={describePromotion(promotion)} />)
  const all = ['DRAWING ENDED', 'MAX JACKPOT!', 'Jackpot: $1,250,000.00', "It's on"]
  expect(all.filter((text) => screen.queryByText(text))).toEqual(texts)
})
