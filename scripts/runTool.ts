import { spawn } from 'node:child_process'

/** Runs a command of the installed packages and answers whether it succeeded and what it printed. */
export function runTool([tool, ...args]: string[], variables: Record<string, string> = {}) {
  return new Promise<{ succeeded: boolean; output: string }>((resolve, reject) => {
    const child = spawn(`node_modules/.bin/${tool}`, args, {
      env: { ...process.env, ...variables },
    })
    let output = ''
    child.stdout.on('data', (text) => (output += text))
    child.stderr.on('data', (text) => (output += text))
    child.on('error', reject)
    child.on('close', (code) => resolve({ succeeded: code === 0, output }))
  })
}
