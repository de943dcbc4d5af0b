import { htmlToText } from './htmlToText'

test.each([
  ['<p>For <b>all</b>.</p><p>Tea &amp; cake</p>', 'For all. Tea & cake'],
  ['one<br>two<ul><li>three</li></ul>', 'one two three'],
  ['Plain words, 2 < 3', 'Plain words, 2 < 3'],
])('"%s" becomes "%s"', (html, text) => {
  expect(htmlToText(html)).toBe(text)
})
