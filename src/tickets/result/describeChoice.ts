import { toPointsFormat } from '../../foundation/formats/numbers'
import { translate } from '../../foundation/strings/i18n'
import { withApostrophes } from '../../ui/texts/withApostrophes'

export type DrawingChoice = {
  /** Whether the player stays out of the drawing. */
  optOut: boolean
  drawName?: string
  /** How many entries the choice is about. */
  entries: number
  /** The drawing's own words for each choice, where "{{name}}" and "{{entries}}" are filled in. */
  optOutMessage?: string
  optInMessage?: string
}

export function describeChoice({ optOut, drawName = '', entries, ...messages }: DrawingChoice) {
  const ownMessage = optOut ? messages.optOutMessage : messages.optInMessage
  if (!ownMessage) return withApostrophes(usualMessage(optOut, drawName, entries))

  // A text in place of each function would make patterns of the dollar signs in a name.
  const message = ownMessage
    .replace('{{name}}', () => drawName)
    .replace('{{entries}}', () => (entries > 0 ? toPointsFormat(entries) : ''))
  return withApostrophes(entries > 1 ? message.replace('entry', 'entries') : message)
}

function usualMessage(optOut: boolean, name: string, entries: number) {
  const key = optOut ? 'ticket.confirmOptOutMessage' : 'ticket.confirmOptInMessage'
  // The count is a text, since a number would choose the plural for none.
  return translate(entries > 1 ? `${key}_plural` : key, { name, count: toPointsFormat(entries) })
}
