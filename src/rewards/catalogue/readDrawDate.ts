/** Puts a date that begins with the month into the order in which dates are read. */
export const readDrawDate = (text: string) =>
  text.replace(
    /^(\d+)-(\d+)-(\d{4}) (\S*).*/,
    (_, month: string, day: string, year: string, time: string) =>
      `${year}-${month.padStart(2, '0')}-${day.padStart(2, '0')} ${time}`,
  )
