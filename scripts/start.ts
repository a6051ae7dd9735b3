// npm start: the services on this machine, and the app in a browser.
import { spawn, type ChildProcess } from 'node:child_process'
import { createServer } from 'node:net'

const APP_PORT = Number(process.env.TAVRIX_APP_PORT ?? 8081)
const children: ChildProcess[] = []

function portIsFree(port: number): Promise<boolean> {
  return new Promise((resolve) => {
    const probe = createServer()
    probe.once('error', () => resolve(false))
    probe.listen(port, () => probe.close(() => resolve(true)))
  })
}

function run(command: string, args: string[], onEnd: (code: number | null) => void): void {
  const child = spawn(command, args, { stdio: 'inherit', env: process.env })
  child.on('exit', onEnd)
  children.push(child)
}

function stop(code: number): void {
  for (const child of children) child.kill('SIGTERM')
  process.exitCode = code
}

async function main() {
  if (!(await portIsFree(APP_PORT))) {
    console.error(`Port ${APP_PORT} is in use. Stop what runs there, or choose another: TAVRIX_APP_PORT=8082 npm start`)
    process.exit(1)
  }
  console.log(`Starting the local services and the app. In about a minute it is at http://localhost:${APP_PORT}`)
  run('tsx', ['local/main.ts'], (code) => {
    if (code) console.error('The local services stopped, so the app has no data. Their message is above.')
    stop(code ?? 0)
  })
  run('expo', ['start', '--web', '--port', String(APP_PORT)], (code) => stop(code ?? 0))
}

process.on('SIGINT', () => stop(0))
process.on('SIGTERM', () => stop(0))
void main()
