import { readBracketMask } from '../../foundation/text/applyBracketMask'
import { withoutCountryCode } from '../../foundation/text/withoutCountryCode'
import { maskChange, type TypingRules } from './maskChange'

const phone = { mask: readBracketMask('([000]) [000]-[0000]'), removePrefix: withoutCountryCode }
const ticket = { mask: readBracketMask('[000]-[000000]-[000]') }
const letters = { mask: [/[A-Z]/, '-', /\d/, /\d/, /\d/] }

/** Masks a text in which "|" is the caret. */
function mask(textWithCaret: string, rules: TypingRules) {
  const change = { text: textWithCaret.replace('|', ''), caret: textWithCaret.indexOf('|') }
  const { text, caret } = maskChange(change, rules)
  return `${text.slice(0, caret)}|${text.slice(caret)}`
}

test.each<[string, TypingRules, string, string]>([
  ['a deleted digit', phone, '(5|5) 987-6543', '(5|59) 876-543'],
  ['a digit typed in its place', phone, '(52|59) 876-543', '(52|5) 987-6543'],
  ['a digit that moves the separators after it', ticket, '123-4560|789', '123-4560|78-9'],
  ['digits typed before the mask could follow', ticket, '1987|23-456', '198-7|23456'],
  ['a deleted separator', phone, '(555)|987-6543', '(555|) 987-6543'],
  ['a digit too many', ticket, '127|3-456789-012', '12|3-456789-012'],
  ['a digit too many among equal ones', ticket, '000|0-000000-000', '00|0-000000-000'],
  ['digits of which only some fit', ticket, '12789|3-456789-0', '127-8|34567-890'],
  ['a digit before a letter', letters, '1|B-23', '|B-23'],
  ['a digit after a letter', letters, 'B1|-23', 'B-1|23'],
  ['a country code before a number', phone, '1|(555) 987-6543', '|(555) 987-6543'],
  ['a number typed with its country code', phone, '(155) 598-76543|', '(555) 987-6543|'],
  ['a digit too many in a field without a mask', { limit: 5 }, '129|345', '12|345'],
])('%s leaves the caret before the same characters', (_, rules, text, expected) => {
  expect(mask(text, rules)).toBe(expected)
})
