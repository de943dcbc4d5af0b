import { execFileSync } from 'node:child_process'
import {
  cpSync,
  globSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'

test("the browser version shows the client's newest pictures, whatever sizes they have", () => {
  const root = mkdtempSync(join(tmpdir(), 'client-'))
  const sources = ['app.config.ts', 'metro.config.js', 'package.json', 'public', 'scripts', 'src']
  for (const name of [...sources, 'assets', 'clients']) {
    cpSync(name, join(root, name), { recursive: true })
  }
  symlinkSync(resolve('node_modules'), join(root, 'node_modules'))
  writeFileSync(join(root, 'index.ts'), "console.log(require('./assets/logo.png'))")

  const read = (path: string) => readFileSync(join(root, path), 'base64')
  const [stars, slide] = ['assets/stars.png', 'assets/virtualTour/slide1.png']

  /** Adds a picture of the client, and returns the logos for the three densities of screens. */
  function buildWith(picture: string, name: string) {
    cpSync(picture, join(root, 'clients/sandbox', name))
    execFileSync(process.execPath, ['scripts/buildApp.ts', 'web'], {
      cwd: root,
      env: { PATH: process.env.PATH, NODE_ENV: 'production' },
    })
    const [script] = globSync('dist/web/_expo/**/index-*.js', { cwd: root })
    const [logo] = readFileSync(join(root, script!), 'utf8').match(/[^"]*logo[^"]*(?=\.png")/)!
    return ['.png', '@2x.png', '@3x.png'].map((end) => read(`dist/web${logo}${end}`))
  }

  expect(buildWith(stars, 'logo@2x.png')).toEqual([read(stars), read(stars), read(stars)])
  expect(buildWith(slide, 'logo@3x.png')).toEqual([read(stars), read(stars), read(slide)])
  buildWith(slide, 'splash.png')
  expect(read('dist/web/splash.png')).toBe(read(slide))
  rmSync(root, { recursive: true })
})
