/** Where the wheel stops, for the game's page: part of the JSON text that comes with a prize. */
export function getSpinResultsFromExtraData(extraData?: string): string | undefined {
  try {
    const { spinResults } = JSON.parse(extraData ?? '{}') as { spinResults?: unknown }
    return spinResults ? JSON.stringify(spinResults) : undefined
  } catch {
    // Other games keep other texts in this field.
    return undefined
  }
}
