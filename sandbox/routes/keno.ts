import { getKenoDrawing, getKenoPayout, getLatestDrawingNumber } from '../data/keno.ts'
import { readBody, Reply, type Handler, type Routes, type SandboxRequest } from '../http.ts'

const isKeno = ({ params }: SandboxRequest) => params.game === '4'

/** Returns what a ticket wins in the drawing in the path, or in each drawing in the body. */
const checkTicket: Handler = (request) => {
  if (!isKeno(request)) {
    return new Reply(400, { status: 400, additionalInformation: { keno: 'Unknown game' } })
  }
  const { ticketCost, playerSpots, drawNumbers = [] } = readBody(request)
  const spots = String(playerSpots).split(',')
  const createResult = (number: number) => ({
    ...getKenoDrawing(number),
    payout: { value: getKenoPayout(number, spots, Number(ticketCost)) },
  })
  const { draw } = request.params
  return draw ? createResult(Number(draw)) : (drawNumbers as number[]).map(createResult)
}

const path = '/game/api/jackpot/:game'

export const kenoRoutes: Routes = {
  [`GET ${path}`]: (request) =>
    isKeno(request) ? getKenoDrawing(getLatestDrawingNumber()) : undefined,
  [`GET ${path}/:draw`]: (request) => {
    const number = Number(request.params.draw)
    return isKeno(request) && number <= getLatestDrawingNumber() + 1
      ? getKenoDrawing(number)
      : undefined
  },
  [`POST ${path}`]: checkTicket,
  [`POST ${path}/:draw`]: checkTicket,
}
