const join = (prefix: string | undefined, name: string) => (prefix ? `${prefix} ${name}` : name)

/**
 * Returns the labels of a component's part: the component's own labels, followed by `part`. Tests
 * find the part by its labels, and screen readers speak the label of a glyph, a picture or a field.
 * For a text or a button, pass the `visibleText`: screen readers speak it instead of the label,
 * unless the label contains it.
 */
export function partLabels(
  component: { accessibilityLabel?: string; testID?: string },
  part: string,
  visibleText?: string,
) {
  const label = join(component.accessibilityLabel, part)
  const isSpoken = visibleText === undefined || (visibleText !== '' && label.includes(visibleText))
  return {
    accessibilityLabel: isSpoken ? label : undefined,
    testID: join(component.testID ?? component.accessibilityLabel, part),
  }
}
