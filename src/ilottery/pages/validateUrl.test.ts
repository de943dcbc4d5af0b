import { validateUrl } from './validateUrl'

test.each([
  'https://orvale.example',
  'HTTP://ann:secret@www.orvale.example:8080/a?b=c#d',
  '//orvale.example',
  'http://bücher.example',
  'http://8.8.8.8/a',
  'http://site.localhost:8081/a',
])('%s is a complete public URL', (url) => {
  expect(validateUrl(url)).toBe(true)
})

test.each([
  'FAQOnlinePlay',
  'orvale.example',
  'http://localhost:8080',
  'http://10.0.0.1',
  'http://172.20.1.1',
  'http://192.168.1.1',
  'http://224.0.0.1',
  'http://-orvale.example',
  'http://orvale.e1',
  'http://orvale.example/a b',
  'javascript://orvale.example/%0aalert(1)',
])('%s is not a complete public URL', (url) => {
  expect(validateUrl(url)).toBe(false)
})
