import { drawOf, enterTicket, isOptedOut } from '../enterTicket.ts'
import { listOf, recordOf, type Handler, type Routes, type SandboxRequest } from '../http.ts'
import { refuse } from '../refuse.ts'
import { forPlayer } from '../tokens.ts'

const fieldsOf = (request: SandboxRequest) =>
  recordOf(request) as Record<string, string | undefined>

const enterTyped = forPlayer((request, world, player) => {
  const { ticketNumber = '', validationCode } = fieldsOf(request)
  return enterTicket(world, { number: ticketNumber, validationCode, method: 'MANUAL' }, player)
})

const enterScanned = forPlayer((request, world, player) => {
  const { ticketBarCode = '' } = fieldsOf(request)
  return enterTicket(world, { number: ticketBarCode, method: 'SCAN' }, player)
})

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

const chooseOptOuts = forPlayer(({ body }, _, player) => {
  for (const { prizeId, drawId, optOut } of [body].flat() as OptOut[]) {
    player.optOuts[drawId] = optOut
    const entry = player.drawEntries.find(({ id }) => id === prizeId)
    if (entry) entry.status = optOut ? 'OPT_OUT' : 'REWARDED'
  }
})

const listOptOuts = forPlayer(({ body }, world, player) =>
  (body as number[]).map((drawId) => ({ drawId, optOut: isOptedOut(world, player, drawId) })),
)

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
    listOf(query, 'ids').map((id) => drawOf(world, Number(id)) ?? { id: Number(id) }),

  [`PUT ${games}/v2/draws/prize/opt-out`]: chooseOptOuts,
  [`PUT ${games}/v2/draws/prizes/opt-out`]: chooseOptOuts,
  [`PUT ${games}/v2/draws/opt-out`]: chooseOptOuts,
  [`POST ${games}/v2/draws/opt-out/preferences`]: listOptOuts,
}
