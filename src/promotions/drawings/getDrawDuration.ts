import { formatDate } from './drawingPeriod'

/** The first and the last day on which a drawing takes entries, as they are shown. */
export const getDrawDuration = (start?: string, end?: string) => ({
  drawStart: formatDate(start, 'MMM DD, YYYY'),
  drawEnd: formatDate(end, 'MMM DD, YYYY'),
})
