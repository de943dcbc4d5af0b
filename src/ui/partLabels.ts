const join = (prefix: string | undefined, part: string) => (prefix ? `${prefix} ${part}` : part)

/**
 * The labels of one part of a component, which start with the labels of the whole. Tests find the
 * part by its label. Screen readers speak it for a glyph, a picture or a field; a text or a button
 * names its `words`, which are spoken instead unless the label holds them.
 */
export function partLabels(
  whole: { accessibilityLabel?: string; testID?: string },
  part: string,
  words?: string,
) {
  const label = join(whole.accessibilityLabel, part)
  const isSpoken = words === undefined || (words !== '' && label.includes(words))
  return {
    accessibilityLabel: isSpoken ? label : undefined,
    testID: join(whole.testID ?? whole.accessibilityLabel, part),
  }
}
