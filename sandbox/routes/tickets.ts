import { creditPoints } from '../completeActivity.ts'
import type { TicketEntry } from '../data/history.ts'
import type { DrawEntry } from '../data/promotions.ts'
import type { Prize } from '../data/tickets.ts'
import { listOf, recordOf, Reply, type Handler, type Routes, type SandboxRequest } from '../http.ts'
import { refuse } from '../refuse.ts'
import { revealGame } from '../revealGame.ts'
import { forPlayer, playerOf } from '../tokens.ts'
import type { World } from '../world.ts'

type Ticket = { number: string; validationCode?: string; method: 'MANUAL' | 'SCAN' }
type Game = World['games']['games'][number]
type AwardedPrize = Prize & { id: number }

const refuseTicket = (body: World['tickets']['refusals'][string]) => new Reply(body.status, body)

const drawOf = ({ promotions }: World, drawId?: number) =>
  promotions.draws.find(({ id }) => id === drawId)

const enterTicket =
  (readTicket: (body: Record<string, string | undefined>) => Ticket): Handler =>
  (request, world) => {
    const ticket = readTicket(recordOf(request) as Record<string, string | undefined>)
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
      userKey: playerOf(request),
      ticketEntryMethod: ticket.method,
      deviceType: 'ANDROID',
      earnMode: 'ALL',
      retailPrice: game.retailPrice,
      gameNumber,
      graphicImageUrl: game.ticketPosImage,
      attributes: [],
      prizes: prizes.map((prize) => answerPrize(prize, { request, world, game, revealKey })),
    }
  }

type Answer = { request: SandboxRequest; world: World; game: Game; revealKey: string }

function answerPrize(
  { drawId, hasToken, ...prize }: AwardedPrize,
  { request, world, game, revealKey }: Answer,
) {
  const draw = drawOf(world, drawId)
  return {
    ...prize,
    externalId: String(drawId ?? ''),
    extraData: hasToken ? JSON.stringify({ hasDigitalReveal: true }) : prize.extraData,
    prizeLevelBreakdown: { baseAmount: prize.baseAmount, baseMultiplier: 1 },
    token: hasToken && { key: revealKey, ...revealGame(request.origins, game) },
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
  { history }: World,
  ticket: Ticket,
  game: Game,
  prizes: AwardedPrize[],
  revealKey: string,
) {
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
      prizes: hidden.map(({ prizeType, amount }) => ({
        prizeType,
        amount,
        digitalRevealToken: revealKey,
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

const enterTyped = forPlayer(
  enterTicket(({ ticketNumber, validationCode }) => ({
    number: ticketNumber ?? '',
    validationCode,
    method: 'MANUAL',
  })),
)

const enterScanned = forPlayer(
  enterTicket(({ ticketBarCode }) => ({ number: ticketBarCode ?? '', method: 'SCAN' })),
)

/** By the last digit of the barcode: 0 to 3 win, 9 can't be checked, all others don't win. */
const checkTicket: Handler = ({ query }) => {
  const barCode = query.get('barCode') ?? ''
  const last = Number(barCode.slice(-1))
  if (!/^\d+$/.test(barCode) || last === 9) {
    return refuse(400, 'This ticket cannot be checked here.')
  }
  if (last > 3) {
    return {
      status: 'REJECTED',
      title: 'Not a Winner',
      body: ['This ticket did not win.', 'Enter it for a second chance.'],
      hideTicketEntry: false,
    }
  }
  const amount = ['Free Ticket', '$5', '$100', '$10,000'][last]
  return {
    status: 'ACCEPTED',
    title: 'Congratulations!',
    body: [
      `You have won: ${amount}`,
      last === 3 ? 'Claim it at a lottery office.' : 'Claim it at any store.',
    ],
    hideTicketEntry: true,
  }
}

type OptOut = { prizeId?: number; drawId: number; optOut: boolean }

/** The player's choice; until there is one, the drawing's own rule. */
const isOptedOut = (world: World, drawId: number) =>
  world.tickets.optOuts[drawId] ?? drawOf(world, drawId)?.defaultDrawAction === 'OPT_OUT'

function chooseOptOut({ tickets, promotions }: World, { prizeId, drawId, optOut }: OptOut) {
  tickets.optOuts[drawId] = optOut
  const entry = promotions.entries.find(({ id }) => id === prizeId)
  if (entry) entry.status = optOut ? 'OPT_OUT' : 'REWARDED'
}

const optOutOf: Handler = ({ body }, world) => {
  for (const choice of [body].flat() as OptOut[]) chooseOptOut(world, choice)
}

const listOptOuts: Handler = ({ body }, world) =>
  (body as number[]).map((drawId) => ({ drawId, optOut: isOptedOut(world, drawId) }))

const inquiry = '/inquiry/api'
const games = '/game/api'

export const ticketsRoutes: Routes = {
  ...Object.fromEntries(
    ['instant', 'draw', 'fastplay', 'quickdraw', 'quickcard'].flatMap((kind) => [
      [`GET ${inquiry}/ticket/check/${kind}`, checkTicket],
      [`GET ${inquiry}/v2/ticket/check/${kind}`, checkTicket],
    ]),
  ),

  [`POST ${games}/ticket-entries/manual`]: enterTyped,
  [`POST ${games}/ticket-entries/scan`]: enterScanned,
  [`POST ${games}/v2/ticket-entries/manual`]: enterTyped,
  [`POST ${games}/v2/ticket-entries/scan`]: enterScanned,

  /** One for each id, in the order asked. */
  [`GET ${games}/draws-by-ids`]: ({ query }, world) =>
    listOf(query, 'ids').map((id) => {
      const { name, promotionId } = drawOf(world, Number(id)) ?? {}
      return { id: Number(id), name, promotionId }
    }),

  [`PUT ${games}/v2/draws/prize/opt-out`]: forPlayer(optOutOf),
  [`PUT ${games}/v2/draws/prizes/opt-out`]: forPlayer(optOutOf),
  [`PUT ${games}/v2/draws/opt-out`]: forPlayer(optOutOf),
  [`POST ${games}/v2/draws/opt-out/preferences`]: forPlayer(listOptOuts),
}
