// Starts the app for development, together with its backend, at one address.
//   --backend https://…    a real backend in place of the sandbox
//   --environment staging  the real backend's environment: dev, test, staging or prod
//   --port 8080            or the variable PORT
import {spawn} from 'node:child_process'
import type {ChildProcess} from 'node:child_process'
import {once} from 'node:events'
import http from 'node:http'
import {networkInterfaces} from 'node:os'
import {createInterface} from 'node:readline'
import {setTimeout as sleep} from 'node:timers/promises'
import {parseArgs} from 'node:util'
import {createFront, listen} from './front'

const {values} = parseArgs({
  options: {
    backend: {type: 'string'},
    environment: {type: 'string', default: 'prod'},
    port: {type: 'string', default: process.env.PORT ?? '8080'},
  },
})

const children: ChildProcess[] = []

function end(code: number): never {
  for (const child of children) child.kill()
  process.exit(code)
}
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => end(0))
// npm sends a signal only to its shell, and this process would go on alone. So it ends when its parent is gone.
const parent = process.ppid
setInterval(() => process.ppid === parent || end(0), 1000)

function run(name: string, args: string[], env: Record<string, string>) {
  const child = spawn(process.execPath, args, {env: {...process.env, ...env}, stdio: ['ignore', 'pipe', 'inherit']})
  children.push(child)
  child.on('exit', (code, signal) => {
    console.error(`${name} ended (${signal ?? `code ${code}`}).`)
    end(1)
  })
  return createInterface(child.stdout)
}

async function getFreePort() {
  const server = http.createServer()
  const port = await listen(server, 0)
  server.close()
  return port
}

async function untilItAnswers(address: URL) {
  while (!(await fetch(address).catch(() => undefined))) await sleep(100)
  return address
}

async function startSandbox() {
  const port = await getFreePort()
  const args = ['--watch', '--watch-preserve-output', '--import', 'tsx', 'sandbox/main.ts']
  await once(run('The sandbox', args, {PORT: String(port)}), 'line') // The sandbox prints a line when it is ready.
  return new URL(`http://127.0.0.1:${port}`)
}

async function startMetro() {
  const port = await getFreePort()
  const lines = run('Metro', [require.resolve('expo/bin/cli'), 'start', '--port', String(port)], {
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
    EXPO_UNSTABLE_HEADLESS: '1', // Without this, Expo would download a debugger.
    GALLERY: '1',
  })
  // These lines are hidden: greetings and the number of bundles. What the app logs and compile errors stay.
  const noise =
    /Bundled \d+ms|React DevTools|Running application|^ {"?(hydrate|rootTag)|^Development-level|^Performance opt/
  let greeted = false
  lines.on('line', (line) => {
    if (greeted && !noise.test(line)) console.log(line)
    greeted ||= line.startsWith('Logs for your project')
  })
  return untilItAnswers(new URL(`http://127.0.0.1:${port}`))
}

function openBrowser(address: string) {
  const {CI, DISPLAY, WAYLAND_DISPLAY} = process.env
  const openers: {[platform: string]: string[]} = {darwin: ['open'], win32: ['cmd', '/c', 'start']}
  const [opener, ...args] = openers[process.platform] ?? (DISPLAY || WAYLAND_DISPLAY ? ['xdg-open'] : [])
  if (opener && !CI) spawn(opener, [...args, address], {stdio: 'ignore'}).on('error', () => {})
}

async function main() {
  const {backend, environment} = values
  const [app, answering] = await Promise.all([startMetro(), backend ? new URL(backend) : startSandbox()])
  const front = createFront({app, backend: answering, environment: backend ? environment : 'sandbox'})
  const port = await listen(front, Number(values.port))

  const phone = Object.values(networkInterfaces())
    .flatMap((addresses) => addresses ?? [])
    .find(({family, internal}) => family === 'IPv4' && !internal)
  const address = `http://localhost:${port}`
  console.log(`\n  Here        ${address}`)
  if (phone) console.log(`  On a phone  http://${phone.address}:${port}, in the same network`)
  console.log(`  Backend     ${backend ? `${backend} (${environment})` : 'the sandbox'}\n`)
  openBrowser(address)
}

main().catch((error) => {
  console.error(error)
  end(1)
})
