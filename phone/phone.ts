// A simulated phone. It runs the app's code for phones in an engine of its own, against the sandbox.
import {readFileSync} from 'node:fs'
import path from 'node:path'
import vm from 'node:vm'
import {buildSync} from 'esbuild'
import {expo} from '../app.json'
import {createSandbox} from '../sandbox'
import {CUT} from '../sandbox/control'
import {sandboxOf} from '../sandbox/control-client'
import {folderOf, SANDBOX, system} from './build'
import type {Engine} from './engine'
import type {Outside, ReceivedAnswer, Seen, SentRequest} from './engine/types'
import {readScreen} from './screen'

export interface PhoneOptions {
  width?: number
  language?: string
  /** The app starts for the first time, without a consent and without permissions. */
  isNew?: boolean
  hasStatusBar?: boolean
  stored?: Record<string, string>
  link?: string
  /** The backend fails, except for the question who is signed in. */
  isFailing?: boolean
  change?: (path: string, text: string) => string
  onRead?: (param: string, params: Record<string, unknown>) => void
}

const USED_BEFORE = {agreePrivacy: '1', [`version${expo.version}isEnter`]: '1', MemberCardStatus: '{"isReject":true}'}

const HEIGHT = 812
/** A page that still loads after this time is reported as loading without end. */
const PATIENCE_MS = 20_000
/** If nothing has changed for this time, the page is ready. Timers that are left repeat or come much later. */
const CALM_MS = 500
const BETWEEN_PRESSES_MS = 400 // A new dialog ignores presses at first.

const yoga = import('yoga-layout/load').then(({loadYoga}) => loadYoga())
/** Lets the sandbox work on its answers. */
const giveWay = () => new Promise<void>((resolve) => setImmediate(resolve))

const engineScript = new vm.Script(
  buildSync({
    entryPoints: [path.join(__dirname, 'engine/index.ts')],
    bundle: true,
    write: false,
    globalName: 'phone',
    target: 'node20',
  }).outputFiles[0]!.text,
  {filename: 'phone.js'},
)

const read = (file: string) => readFileSync(path.join(folderOf(system), file), 'utf8')
// To learn which parameters a page reads, this changes the app's `useRouteParams`, so that it calls `onRead` for each
// of them.
const READ = /(function useRouteParams[^]*?return )params;/
const source = read('app.js')
export const isWatched = READ.test(source)
const app = new vm.Script(source.replace(READ, '$1watchParams(params);'), {filename: `${folderOf(system)}/app.js`})
const native: Outside['native'] = JSON.parse(read('native.json'))

const failure = {success: false, code: 'request.failed', message: '服务开小差了，请稍后再试'}

export type Phone = Awaited<ReturnType<typeof createPhone>>

/** The app waits for `start`. Each phone has a sandbox of its own. */
export async function createPhone({
  width = 375,
  language = 'zh-CN',
  isNew = false,
  hasStatusBar = true,
  stored,
  link,
  isFailing,
  change = (_, text) => text,
  onRead = () => {},
}: PhoneOptions) {
  const backend = createSandbox() // A sandbox for all phones would keep the sessions of each.
  const faults: string[] = []
  let hasGivenUp = false
  let cookie = ''
  let requests = 0
  let waiting = 0
  let passed = 0

  async function ask(
    url: string,
    {headers = [], ...request}: {method: string; headers?: [string, string][]; body?: BodyInit},
  ) {
    const answer = await backend.request(url, {...request, headers: [...headers, ['cookie', cookie]]})
    cookie = answer.headers.get('set-cookie')?.split(';')[0] ?? cookie
    return answer
  }
  const sandbox = sandboxOf({
    async fetch(url, {method, headers, data}) {
      const answer = await ask(url, {method, headers: Object.entries(headers), body: data && JSON.stringify(data)})
      return {ok: () => answer.ok, status: () => answer.status, text: () => answer.text()}
    },
  })

  async function answer({url, method, headers, body}: SentRequest): Promise<ReceivedAnswer> {
    if (!url.startsWith(SANDBOX)) throw new Error(`Nobody answers at ${url}`)
    if (isFailing && /\/api\/(?!user\/web\/current-user)/.test(url)) {
      return {status: 500, headers: [], text: JSON.stringify(failure)}
    }
    // Nobody waits for the phone's timers, so its clock runs ahead of the sandbox's. This lets the sandbox catch up.
    const ahead = engine.clock.now - Date.now() - passed
    if (ahead > 0) {
      passed += ahead
      await sandbox.passTime(ahead / 1000)
    }
    const response = await ask(url, {method, headers, body: body ? Buffer.from(body) : undefined})
    if (response.status === CUT) throw new Error('No network')
    const text = await response.text()
    if (text.includes('"sandbox.refused"')) faults.push(`the sandbox refuses: ${JSON.parse(text).message}`)
    return {status: response.status, headers: [...response.headers], text: change(new URL(url).pathname, text)}
  }

  const watchParams = (params: Record<string, unknown>) =>
    new Proxy(params, {
      get(_, param) {
        if (typeof param === 'string') onRead(param, params)
        return Reflect.get(params, param)
      },
    })
  const context = vm.createContext({TextEncoder, TextDecoder, btoa, atob, watchParams})
  engineScript.runInContext(context)
  const engine: Engine = context.phone.switchOn({
    system,
    size: {width, height: HEIGHT},
    language,
    now: Date.now(),
    native,
    yoga: await yoga,
    stored: isNew ? {} : {...USED_BEFORE, ...stored},
    isAllowed: !isNew,
    hasStatusBar,
    link,
    async send(request) {
      requests++
      waiting++
      try {
        return await answer(request)
      } finally {
        waiting--
      }
    },
    report: (fault) => void faults.push(fault),
    giveUp: () => void (hasGivenUp = true),
    encode: (text) => new TextEncoder().encode(text),
  } satisfies Outside)
  app.runInContext(context)

  let tree: Seen[] | undefined
  const look = () => (tree ??= engine.look())

  /** Lets time pass until the page has its answers, nothing changes and no timer is due soon. */
  async function calmDown() {
    tree = undefined
    const {clock} = engine
    const end = clock.now + PATIENCE_MS
    let calmSince = clock.now
    for (let seen = -1; ;) {
      await giveWay()
      if (waiting) continue
      const changes = requests + engine.countCommits()
      if (changes !== seen) calmSince = clock.now
      seen = changes
      if (clock.nextAt > Math.min(calmSince + CALM_MS, end)) break
      clock.runNext()
    }
    clock.now = Math.min(calmSince + CALM_MS, end)
  }

  const size = {width, height: HEIGHT, top: engine.insets.top}

  /** Goes on until the page shows its content. */
  async function rest() {
    const end = engine.clock.now + PATIENCE_MS
    do await calmDown()
    while (readScreen(look(), size).isUnfinished && engine.clock.now < end)
  }

  return {
    size,
    sandbox,
    faults,
    hasGivenUp: () => hasGivenUp,
    hasBackKey: system === 'android',
    look,
    start: () => (engine.start(), rest()),
    rest,
    press(button: Seen) {
      engine.clock.now += BETWEEN_PRESSES_MS
      engine.press(button.tag)
      return rest()
    },
    write: (field: Seen, text: string) => (engine.write(field.tag, text), rest()),
    enter: (field: Seen) => (engine.enter(field.tag), rest()),
    goBack: () => (engine.goBack(), rest()),
    showStatusBar: (isShown: boolean) => (engine.showStatusBar(isShown), rest()),
    openLink: (url: string) => (engine.openLink(url), rest()),
    end: engine.end,
  }
}
