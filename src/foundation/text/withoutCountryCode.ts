/** The ten digits of a phone number that has the code of the United States before them. */
export function withoutCountryCode(phone: string) {
  const digits = phone.replace(/\D/g, '')
  return /^1\d{10}$/.test(digits) ? digits.slice(1) : phone
}
