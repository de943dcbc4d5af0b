/** The same day so many years earlier; 29 February becomes 1 March where the year has none. */
export function subtractYears(years: number, date = new Date()) {
  const earlier = new Date(date)
  earlier.setFullYear(earlier.getFullYear() - years)
  return earlier
}
