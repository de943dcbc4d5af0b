import { creditPoints } from './completeActivity.ts'
import type { Game } from './data/games.ts'
import type { TicketEntry } from './data/history.ts'
import type { DrawEntry } from './data/entries.ts'
import type { Prize, Refusal } from './data/tickets.ts'
import { Reply } from './http.ts'
import { revealGame } from './revealGame.ts'
import type { World } from './world.ts'

type Ticket = { number: string; validationCode?: string; method: 'MANUAL' | 'SCAN' }
type AwardedPrize = Prize & { id: number }

const refuseTicket = (body: Refusal) => new Reply(body.status, body)

export const drawOf = ({ promotions }: World, drawId?: number) =>
  promotions.draws.find(({ id }) => id === drawId)

/** The player's choice; until there is one, the drawing's own rule. */
export const isOptedOut = (world: World, drawId: number) =>
  world.tickets.optOuts[drawId] ?? drawOf(world, drawId)?.defaultDrawAction === 'OPT_OUT'

/** Credits the player with what a ticket earns, or refuses it. */
export function enterTicket(world: World, ticket: Ticket, player?: string) {
  const { tickets, games } = world
  const { number } = ticket
  const ending = number.slice(-3)

  if (!/^\d{6,}$/.test(number)) return refuseTicket(tickets.refusal('invalid'))
  const refused = tickets.refusals[ending]
  if (refused) return refuseTicket(refused)
  if (tickets.entered.has(number)) return refuseTicket(tickets.refusal('duplicateSelf'))

  const gameNumber = String(Number(number.slice(0, 3)))
  const game = games.games.find(({ gameId }) => gameId === gameNumber)
  if (!game) return refuseTicket(tickets.refusal('error.noGameFound'))

  tickets.entered.add(number)
  const revealKey = `reveal-${tickets.lastPrizeId + 1}`
  const outcome = tickets.outcomes[ending] ?? tickets.usualOutcome
  const prizes = outcome.map((prize) => ({ ...prize, id: ++tickets.lastPrizeId }))
  // A winning ticket has no second chance: the prize only says so.
  const earned = prizes.filter(({ hasWinningTicket }) => !hasWinningTicket)
  noteInHistory(world, ticket, game, earned, revealKey)
  creditPlayer(world, ticket, game, earned)

  return {
    id: tickets.lastPrizeId,
    enteredTime: new Date().toISOString(),
    userKey: player,
    ticketEntryMethod: ticket.method,
    deviceType: 'ANDROID',
    earnMode: 'ALL',
    retailPrice: game.retailPrice,
    gameNumber,
    graphicImageUrl: game.ticketPosImage,
    attributes: [],
    prizes: prizes.map((prize) => answerPrize(world, game, prize, revealKey)),
  }
}

function answerPrize(
  world: World,
  game: Game,
  { drawId, hasToken, ...prize }: AwardedPrize,
  revealKey: string,
) {
  const draw = drawOf(world, drawId)
  return {
    ...prize,
    externalId: String(drawId ?? ''),
    extraData: hasToken ? JSON.stringify({ hasDigitalReveal: true }) : prize.extraData,
    prizeLevelBreakdown: { baseAmount: prize.baseAmount, baseMultiplier: 1 },
    token: hasToken && { key: revealKey, ...revealGame(game) },
    draw: draw && {
      id: draw.id,
      name: draw.name,
      drawNumber: draw.drawNumber,
      draw: draw.draw,
      shortName: draw.shortName,
      playerConfirmationRequired: draw.playerConfirmationRequired,
      optInMessage: `Your entries will take part in ${draw.name}.`,
      optOutMessage: `Your entries will not take part in ${draw.name}.`,
      optOutDuration: 0,
      defaultDrawAction: draw.defaultDrawAction,
    },
  }
}

const numbersOf = (
  { number, validationCode }: Ticket,
  { gameId, gameTypeId }: Game,
): TicketEntry['ticket'] => ({
  gameNumber: gameId,
  ...(gameTypeId === 1
    ? { bookNumber: number.slice(3, 9), ticketNumber: number.slice(9, 12), validationCode }
    : { entryCode: number }),
})

function noteInHistory(
  world: World,
  ticket: Ticket,
  game: Game,
  prizes: AwardedPrize[],
  revealKey: string,
) {
  const { history } = world
  const enteredTime = new Date().toISOString()
  history.ticketEntries.unshift({
    id: prizes[0]?.id ?? 0,
    enteredTime,
    ticketId: prizes[0]?.id ?? 0,
    ticket: numbersOf(ticket, game),
    game,
    prizes: prizes.map(({ prizeType, amount, status, drawId }) => ({
      prizeType,
      amount,
      status,
      externalId: String(drawId ?? ''),
    })),
  })

  const hidden = prizes.filter(({ hasToken }) => hasToken)
  if (!hidden.length) return
  history.tokens.unshift({
    playable: true,
    token: { key: revealKey },
    ticketEntry: {
      enteredTime,
      gameName: game.name,
      ...numbersOf(ticket, game),
      prizes: hidden.map(({ prizeType, amount, drawId }) => ({
        prizeType,
        amount,
        digitalRevealToken: revealKey,
        baseMultiplier: 1,
        drawNumber: drawOf(world, drawId)?.drawNumber,
      })),
    },
  })
}

function creditPlayer(world: World, ticket: Ticket, game: Game, prizes: AwardedPrize[]) {
  const scan = world.loyalty.activities.find(({ key }) => key === 'scan-ticket')
  const numbers = numbersOf(ticket, game)

  for (const prize of prizes) {
    const { id, prizeType, amount, baseAmount, status, drawId, superBonuses } = prize
    if (drawId) {
      const entry: DrawEntry = {
        id,
        drawId,
        entryTime: new Date().toISOString(),
        gameName: game.name,
        ...numbers,
        isCheckInEntry: false,
        hasSuperBonus: false,
        status: isOptedOut(world, drawId) ? 'OPT_OUT' : 'REWARDED',
        prizeAmount: amount,
      }
      const bonuses = superBonuses
        .filter(({ prizeAwarded }) => prizeAwarded)
        .map((bonus) => ({ ...entry, hasSuperBonus: true, prizeAmount: bonus.amount }))
      world.promotions.entries.push(entry, ...bonuses)
    }
    if (prizeType === 'LOYALTY_POINTS' && status === 'REWARDED' && scan) {
      creditPoints(world, scan, amount, {
        base_num_points: String(baseAmount),
        extra_data: {
          gameName: game.name,
          game_number: numbers.gameNumber,
          book_number: numbers.bookNumber,
          ticket_number: numbers.ticketNumber,
          validation_code: numbers.validationCode,
          entry_code: numbers.entryCode,
        },
      })
    }
  }
}
