import { credentialRules } from './credentialRules'

test.each([
  ['username', '', 'Username required'],
  ['username', 'ann', /between 4 and 32/],
  ['username', 'anna', undefined],
  ['username', 'a'.repeat(32), undefined],
  ['username', 'a'.repeat(33), /between 4 and 32/],
  ['username', 'ann lee', /only contain letters and digits/],
  ['password', 'a b', undefined],
  ['password', 'a<b', /not allowed/],
] as const)('validates the %s "%s"', (name, text, message) => {
  const error = credentialRules[name](text)
  if (message) expect(error).toMatch(message)
  else expect(error).toBeUndefined()
})
