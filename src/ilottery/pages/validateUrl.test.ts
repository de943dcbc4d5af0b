import { validateUrl } from './validateUrl'

test.each([
  ['https://orvale.example', true],
  ['HTTP://ann:secret@www.orvale.example:8080/a?b=c#d', true],
  ['//orvale.example', true],
  ['http://bücher.example', true],
  ['http://8.8.8.8/a', true],
  ['http://site.localhost:8081/a', true],
  ['FAQOnlinePlay', false],
  ['orvale.example', false],
  ['http://localhost:8080', false],
  ['http://10.0.0.1', false],
  ['http://172.20.1.1', false],
  ['http://192.168.1.1', false],
  ['http://224.0.0.1', false],
  ['http://-orvale.example', false],
  ['http://orvale.e1', false],
  ['http://orvale.example/a b', false],
  ['javascript://orvale.example/%0aalert(1)', false],
])('%s is a complete public URL: %s', (url, isComplete) => {
  expect(validateUrl(url)).toBe(isComplete)
})
