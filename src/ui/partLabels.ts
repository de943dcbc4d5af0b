const join = (prefix: string | undefined, part: string) => (prefix ? `${prefix} ${part}` : part)

/** The labels of one part of a component, which start with the labels of the whole. */
export const partLabels = (
  whole: { accessibilityLabel?: string; testID?: string },
  part: string,
) => ({
  accessibilityLabel: join(whole.accessibilityLabel, part),
  testID: join(whole.testID, part),
})
