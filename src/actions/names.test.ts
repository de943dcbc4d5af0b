import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

const exported = /^export (?:const|async function|function) (\w+)/gm

test('no two files export actions with the same name', () => {
  const names = readdirSync(__dirname, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.ts$/.test(file))
    .flatMap((file) => [...readFileSync(join(__dirname, file), 'utf8').matchAll(exported)])
    .map(([, name]) => name)

  expect(names.length).toBeGreaterThan(100)
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([])
})
