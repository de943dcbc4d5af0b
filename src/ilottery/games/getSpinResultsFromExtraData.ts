/** Returns where the wheel stops, as JSON for the game's page. */
export function getSpinResultsFromExtraData(extraData?: string): string | undefined {
  try {
    const { spinResults } = JSON.parse(extraData ?? '{}') as { spinResults?: unknown }
    return spinResults ? JSON.stringify(spinResults) : undefined
  } catch {
    // Other games have other text in this field.
    return undefined
  }
}
