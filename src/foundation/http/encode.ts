/** One value for a gap of a path or of query text. */
export const encodeValue = (value: string | number | boolean) => encodeURIComponent(value)

/** A list, also one written as text ("1,5"): the commas stay between the encoded elements. */
export const encodeList = (values: string | number | readonly (string | number)[]) =>
  String(values).split(',').map(encodeURIComponent).join(',')
