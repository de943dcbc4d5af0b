import type { Clock } from '../clock.ts'
import { pictureOf, slugOf } from '../pictureOf.ts'

export type PromotionType = 'SECOND_CHANCE' | 'PROGRESSIVE' | 'GIVEAWAY' | 'SWEEPSTAKES' | 'OTHER'

export type Promotion = {
  id: number
  name: string
  description: string
  promotionType: PromotionType
  posImage: string
  fullImage: string
  additionalInformation: string
  mobileAdditionalInformation?: string
  rulesDocument?: string
  start: string
  end: string
  /** Lists show the highest first. */
  order: number
  entryStart?: string
  entryEnd?: string
  endingSoon?: string
}

export type Draw = {
  id: number
  promotionId: number
  name: string
  shortName: string
  description: string
  drawNumber: number
  start?: string
  end?: string
  draw?: string
  winnerAnnouncementDate?: string
  playerConfirmationRequired: boolean
  defaultDrawAction: 'OPT_IN' | 'OPT_OUT'
  drawClassification: 'SWEEPSTAKES' | 'SECOND_CHANCE' | 'OTHER'
  /** The reward through which players enter a sweepstakes drawing. */
  externalId?: string
  drawPosImage: string
  drawFullImage: string
  additionalInformation: string
  rulesDocument: string
}

export type DrawPrize = {
  id: number
  drawId: number
  summary: string
  totalWinners: number
  content: string
  winType: string
  type: string
  value: number
  ceiling?: number
  multipler?: number
  constant?: number
}

/** One entry of the player into a second-chance drawing. */
export type DrawEntry = {
  id: number
  drawId: number
  entryTime: string
  gameName?: string
  gameNumber?: string
  bookNumber?: string
  ticketNumber?: string
  validationCode?: string
  entryCode?: string
  isCheckInEntry: boolean
  transactionId?: string
  hasSuperBonus: boolean
  extraData?: string
  status: 'REWARDED' | 'PENDING' | 'OPT_OUT'
  prizeAmount: number
}

type PromotionPlan = Pick<Promotion, 'name' | 'description'> &
  Partial<Promotion> & {
    /** Days from today on which entries open and close. */
    entries?: [opens: number, closes: number]
  }

/** Second-chance promotions, every state once, and enough of them for a second page. */
const secondChance: PromotionPlan[] = [
  {
    name: 'Harvest of Cash',
    description: 'Enter your non-winning scratch tickets for a share of $250,000.',
    entries: [-40, 50],
  },
  {
    name: 'Zandor Rolling Jackpot',
    description: 'Every ticket that is entered makes the jackpot grow.',
    promotionType: 'PROGRESSIVE',
    entries: [-30, 60],
  },
  {
    name: 'Collect the Orchard',
    description: 'Enter one ticket of every game in the family for a Super Bonus.',
    entries: [-12, 45],
  },
  {
    name: 'Golden Acorn Jackpot',
    description: 'The jackpot is as high as it can get.',
    promotionType: 'PROGRESSIVE',
    entries: [-60, 20],
  },
  {
    name: 'Lakeside Getaway',
    description: 'A long weekend at Lake Merrow for two, ten times.',
    entries: [-25, 2],
  },
  {
    name: 'Winter Lights',
    description: 'Tickets of the winter games get their second chance soon.',
    entries: [9, 70],
  },
  {
    name: 'Spring Garden Giveback',
    description: 'Thank you for over 40,000 entries.',
    entries: [-90, -6],
  },
  {
    name: 'Everyday Second Chance',
    description: 'Always open: one drawing every month.',
    additionalInformation: '',
    mobileAdditionalInformation: undefined,
    rulesDocument: undefined,
    entryEnd: undefined,
    entryStart: undefined,
  },
  { name: 'Road Trip Ready', description: 'Win fuel for a year.', entries: [-15, 30] },
  { name: 'Backyard Upgrade', description: 'A new grill, or the cash.', entries: [-14, 31] },
  { name: 'Ticket to the Game', description: 'Season seats in Port Hollis.', entries: [-8, 33] },
  { name: 'Double Up Days', description: 'Each ticket counts twice.', entries: [-3, 11] },
]

const others: PromotionPlan[] = [
  {
    name: 'Summer Picnic Giveaway',
    description: 'One free entry a player. No ticket needed.',
    promotionType: 'GIVEAWAY',
    entries: [-5, 25],
  },
  {
    name: 'Birthday Giveaway',
    description: 'The lottery turns 40: forty players win $400.',
    promotionType: 'GIVEAWAY',
    entries: [-20, 15],
  },
  {
    name: 'Back to School Giveaway',
    description: 'Opens with the new school year.',
    promotionType: 'GIVEAWAY',
    entries: [12, 40],
  },
  {
    name: 'Garden Party Giveaway',
    description: 'All winners have been notified.',
    promotionType: 'GIVEAWAY',
    entries: [-60, -10],
  },
  {
    name: 'Points Sweepstakes',
    description: 'Trade your points for entries.',
    promotionType: 'SWEEPSTAKES',
    entries: [-100, 30],
  },
]

export function createPromotions(clock: Clock) {
  const makePromotion = (id: number, { entries, ...plan }: PromotionPlan): Promotion => {
    const [opens, closes] = entries ?? [-300, 300]
    const text = `<p><b>${plan.name}</b></p><p>${plan.description}</p><ul><li>Open to players aged 18 or over.</li><li>Up to 40 tickets a day.</li><li>Winners are notified by e-mail.</li></ul>`
    return {
      id,
      promotionType: 'SECOND_CHANCE',
      posImage: pictureOf('promotion', plan.name, 'square'),
      fullImage: pictureOf('promotion', plan.name),
      additionalInformation: text,
      mobileAdditionalInformation: text,
      rulesDocument: `${slugOf('rules', plan.name)}.pdf`,
      start: clock.iso(opens),
      end: clock.iso(closes + 5),
      order: 1000 - id,
      entryStart: clock.iso(opens),
      entryEnd: clock.iso(closes),
      endingSoon: clock.iso(closes - 5),
      ...plan,
    }
  }

  const promotions = [
    ...secondChance.map((plan, index) => makePromotion(101 + index, plan)),
    ...others.map((plan, index) => makePromotion(201 + index, plan)),
  ]

  let lastDrawNumber = 0
  const makeDraw = (
    id: number,
    promotionId: number,
    [opens, closes]: [number, number],
    changes: Partial<Draw> = {},
  ): Draw => {
    const promotion = promotions.find((one) => one.id === promotionId)
    const shortName = `Drawing ${id % 10}`
    return {
      id,
      promotionId,
      name: `${promotion?.name} ${shortName}`,
      shortName,
      description: promotion?.description ?? '',
      drawNumber: ++lastDrawNumber,
      start: clock.iso(opens),
      end: clock.iso(closes),
      draw: clock.iso(closes + 2),
      winnerAnnouncementDate: clock.iso(closes + 5),
      playerConfirmationRequired: false,
      defaultDrawAction: 'OPT_IN',
      drawClassification: 'SECOND_CHANCE',
      drawPosImage: promotion?.posImage ?? '',
      drawFullImage: promotion?.fullImage ?? '',
      additionalInformation: promotion?.additionalInformation ?? '',
      rulesDocument: promotion?.rulesDocument ?? '',
      ...changes,
    }
  }
  const sweepstakes = (name: string, externalId?: string): Partial<Draw> => ({
    name,
    shortName: name,
    description: `<p>Enter with your points for a chance to win: ${name}.</p>`,
    drawClassification: 'SWEEPSTAKES',
    externalId,
    drawPosImage: pictureOf('reward', name, 'square'),
    drawFullImage: pictureOf('reward', name),
  })

  const draws = [
    makeDraw(11, 101, [-40, -10]),
    makeDraw(12, 101, [-10, 20], { playerConfirmationRequired: true }),
    makeDraw(13, 101, [20, 50], {
      playerConfirmationRequired: true,
      defaultDrawAction: 'OPT_OUT',
    }),
    makeDraw(21, 102, [-30, 30]),
    makeDraw(31, 103, [-12, 15]),
    makeDraw(32, 103, [15, 45]),
    makeDraw(41, 104, [-60, 20]),
    makeDraw(51, 105, [-25, 2]),
    makeDraw(61, 106, [9, 70]),
    // Drawn, but the winners aren't out yet.
    makeDraw(71, 107, [-90, -6]),
    makeDraw(81, 108, [0, 0], {
      start: undefined,
      end: undefined,
      draw: undefined,
      winnerAnnouncementDate: undefined,
    }),
    makeDraw(91, 109, [-15, 30]),
    makeDraw(101, 110, [-14, 31]),
    makeDraw(111, 111, [-8, 33]),
    makeDraw(121, 112, [-3, 11]),
    makeDraw(211, 201, [-5, 25]),
    makeDraw(221, 202, [-20, 15], { shortName: '#1' }),
    makeDraw(231, 203, [12, 40]),
    makeDraw(241, 204, [-60, -10]),
    makeDraw(251, 205, [-80, -45], sweepstakes('Mountain Bike', '501')),
    makeDraw(252, 205, [-45, -8], sweepstakes('Weekend in Port Hollis', '502')),
    makeDraw(253, 205, [-30, -20], sweepstakes('Members Drawing')),
    makeDraw(254, 205, [-8, 25], sweepstakes('Garden Set', '503')),
  ]

  const makePrizes = (draw: Draw): DrawPrize[] => {
    const summaries: [string, number, number][] =
      draw.drawClassification === 'SWEEPSTAKES'
        ? [[draw.shortName, 1, 1500]]
        : [
            ['$50,000 Grand Prize', 1, 50_000],
            ['$1,000 Cash', 10, 1000],
            ['500 Points', 100, 500],
          ]
    return summaries.map(([summary, totalWinners, value], index) => ({
      id: draw.id * 10 + index,
      drawId: draw.id,
      summary,
      totalWinners,
      content: `<p><b>${summary}</b></p><p>Paid after the winner has been confirmed.</p>`,
      winType: 'RANDOM',
      type: 'CASH',
      value,
    }))
  }
  const prizes = draws.flatMap(makePrizes)
  const growing = (drawId: number, value: number): Partial<DrawPrize> => ({
    summary: `$${value.toLocaleString('en-US')} Rolling Jackpot`,
    content: '<p>Grows with every ticket that is entered, up to $100,000.</p>',
    value,
    ceiling: 100_000,
    multipler: 0.25,
    constant: 20_000,
    id: drawId * 10,
  })
  Object.assign(prizes.find((one) => one.drawId === 21) ?? {}, growing(21, 48_250.75))
  Object.assign(prizes.find((one) => one.drawId === 41) ?? {}, growing(41, 100_000))

  const makeEntry = (id: number, drawId: number, days: number, changes: Partial<DrawEntry>) => ({
    id,
    drawId,
    entryTime: clock.iso(days, -3),
    isCheckInEntry: false,
    hasSuperBonus: false,
    status: 'REWARDED' as const,
    prizeAmount: 5,
    ...changes,
  })
  const scratchTicket = {
    gameName: 'Emerald Acres',
    gameNumber: '412',
    bookNumber: '0073125',
    ticketNumber: '018',
    validationCode: '664',
  }
  const entries: DrawEntry[] = [
    makeEntry(1, 11, -20, scratchTicket),
    makeEntry(2, 11, -18, { status: 'OPT_OUT', ...scratchTicket, ticketNumber: '019' }),
    makeEntry(3, 12, -4, { gameName: 'Zandor', entryCode: '4821973650128846370195527' }),
    makeEntry(4, 12, -2, { extraData: 'Free monthly entry', prizeAmount: 1 }),
    makeEntry(5, 12, -1, { gameName: 'Kelvane', transactionId: 'ON-88231047', status: 'PENDING' }),
    makeEntry(6, 31, -6, { ...scratchTicket, ticketNumber: '022' }),
    makeEntry(7, 31, -5, { hasSuperBonus: true, prizeAmount: 50 }),
    makeEntry(8, 221, -3, { isCheckInEntry: true, entryCode: 'FREE', prizeAmount: 1 }),
    makeEntry(9, 81, -2, { ...scratchTicket, ticketNumber: '025' }),
  ]

  return {
    promotions,
    draws,
    prizes,
    /** The signed-in player's, oldest first. A ticket that wins entries adds its own. */
    entries,
    /** Drawings whose winners are known. */
    publishedDrawIds: new Set([11, 241, 251]),
    /** Giveaways that the player has entered. */
    checkedIn: new Set([202]),
    /** The promotion whose family of games earns a Super Bonus. */
    superBonusPromotionId: 103,
  }
}
