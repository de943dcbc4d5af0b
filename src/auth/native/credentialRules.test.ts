import { credentialRules } from './credentialRules'

test.each([
  ['username', 'anna'],
  ['username', 'a'.repeat(32)],
  ['password', 'a b'],
] as const)('accepts the %s "%s"', (name, text) => {
  expect(credentialRules[name](text)).toBeUndefined()
})

test.each([
  ['username', '', 'Username required'],
  ['username', 'ann', 'between 4 and 32'],
  ['username', 'a'.repeat(33), 'between 4 and 32'],
  ['username', 'ann lee', 'only contain letters and digits'],
  ['password', 'a<b', 'not allowed'],
] as const)('refuses the %s "%s" with the message "%s"', (name, text, message) => {
  expect(credentialRules[name](text)).toContain(message)
})
