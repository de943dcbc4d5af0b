import { withSandbox } from '../../testing/sandbox'
import { IJackpotStatus } from '../models/games/IJackpotStatus'
import { DrawsService } from './DrawsService'
import { EInstantService } from './EInstantService'
import { GamesService } from './GamesService'
import { HistoryService } from './HistoryService'
import { LoyaltyService } from './LoyaltyService'
import { PromotionsService } from './PromotionsService'

const sandbox = withSandbox()

const questions = [{ answer_options: [] }]
const [question] = questions

test.each<[string, () => Promise<unknown>, body: object, expected: object]>([
  [
    'an activity',
    () => LoyaltyService.getActivity(1),
    { num_points: '1000', user_num_completions: '0', campaigns: [{ point_gift: '50' }], image: 47 },
    { num_points: 1000, user_num_completions: 0, totalBonusPoints: 1050, image: '47' },
  ],
  [
    'a poll',
    () => LoyaltyService.getPoll(1),
    { num_points: '20', image_url: 47, question },
    { num_points: 20, image_url: '47' },
  ],
  [
    'a quiz',
    () => LoyaltyService.getQuiz(1),
    { num_points: '20', image_url: 47, questions },
    { num_points: 20, image_url: '47' },
  ],
  [
    'the result of a quiz',
    () => LoyaltyService.submitQuiz([], 1),
    { points_awarded: '60', score: '10' },
    { points_awarded: 60, score: 10 },
  ],
  [
    'the result of a promo code',
    () => LoyaltyService.postUserCodeCampaign('LUCKY7', 1),
    { num_points: '0' },
    { num_points: 0 },
  ],
  [
    'earned or spent points',
    () => HistoryService.getUserActivitiesHistory(1, 10),
    [{ num_points: '150', base_num_points: '100', type_id: '0' }],
    { content: [{ num_points: 150, bonusPoints: 50, type_id: 0 }] },
  ],
  [
    'a redemption',
    () => HistoryService.getUserRewardsHistory(),
    [{ quantity: '2', total_points_redeemed: '400' }],
    [{ quantity: 2, total_points_redeemed: 400 }],
  ],
  [
    'an entered drawing',
    () => HistoryService.getUserDrawsHistory(),
    { content: [{ id: 1, totalPrizeAmount: '11' }] },
    { data: [{ totalPrizeAmount: 11 }] },
  ],
  [
    'the tickets in a drawing',
    () => PromotionsService.fetchSecondChanceDrawEntries(1),
    [{ prizeAmount: '5' }],
    [{ prizeAmount: 5 }],
  ],
  [
    "the player's entries in a drawing",
    () => DrawsService.fetchDrawEntryDetails(1),
    { totalActiveEntries: '11' },
    { totalActiveEntries: 11 },
  ],
  [
    'a promotion',
    () => PromotionsService.fetchPromotionDetails(1),
    { fullImage: 47, posImage: 48 },
    { fullImage: '47', posImage: '48' },
  ],
  [
    'a drawing',
    () => PromotionsService.fetchDrawWithAdditionalInformation(1),
    { drawFullImage: 47, drawPosImage: 48 },
    { drawFullImage: '47', drawPosImage: '48' },
  ],
  [
    'a prize in a drawing',
    () => PromotionsService.fetchPrizesByDraw(1),
    [{ totalWinners: '10' }],
    [{ totalWinners: 10 }],
  ],
  [
    'a growing jackpot',
    () => PromotionsService.fetchProgressivePrize(1),
    { value: '48250.75', ceiling: '100000' },
    { value: 48_250.75, ceiling: 100_000 },
  ],
  [
    'a game',
    () => GamesService.getPublishedGame(1),
    { retailPrice: '5', topPrize: '250000', ticketPosImage: 47, ticketFullImage: 48 },
    { retailPrice: 5, topPrize: 250_000, ticketPosImage: '47', ticketFullImage: '48' },
  ],
  [
    'an online game',
    () => GamesService.getGamesByIds(1),
    [{ ticketFullImage: 47 }],
    [{ ticketFullImage: '47' }],
  ],
  [
    'a digital instant',
    () => EInstantService.getGames(),
    [{ gameMobileImage: 47 }],
    [{ gameMobileImage: '47' }],
  ],
  [
    'a prize',
    () => GamesService.getPrizesForGame(1),
    [{ totalPrizes: '80', remainingPrizes: '50' }],
    [{ totalPrizes: 80, remainingPrizes: 50 }],
  ],
  [
    'the next jackpot',
    () => GamesService.getLatestJackpotResultByStatus(1, IJackpotStatus.OPEN),
    { annuityAmount: '215000000', cashAmount: '98000000' },
    { annuityAmount: 215_000_000, cashAmount: 98_000_000 },
  ],
])(
  '%s may have numbers as strings, and ids of pictures as numbers',
  async (_, load, body, expected) => {
    sandbox.intercept({ path: '/', status: 200, body })
    await expect(load()).resolves.toMatchObject(expected)
  },
)
