// Installs the packages when the lock file has changed. Runs before any package is there, on any
// Node.js, so it is plain JavaScript.
const { execSync } = require('node:child_process')
const { createHash } = require('node:crypto')
const { existsSync, readFileSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')

const root = join(__dirname, '..')
const stamp = join(root, 'node_modules', '.installed')
const wanted = createHash('sha256')
  .update(readFileSync(join(root, 'package-lock.json')))
  .digest('hex')

if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== wanted) {
  console.log('Installing packages; this takes a minute the first time.')
  try {
    execSync('npm ci', { cwd: root, stdio: 'inherit' })
  } catch {
    console.error('The packages could not be installed: see the lines above.')
    process.exit(1)
  }
  writeFileSync(stamp, wanted)
}
