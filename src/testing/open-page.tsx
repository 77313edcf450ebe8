import {drawnPages} from './drawn-pages' // This import comes first, because it replaces modules of the app.
import {format} from 'node:util'
import {cleanupAsync, isHiddenFromAccessibility, render, screen} from '@testing-library/react-native'
import {queryClient} from '@/api/query-client'
import {App} from '@/app'
import type {RouteName} from '@/constants/routes'
import {storage} from '@/platform/storage'
import type {StoredKey} from '@/platform/storage/keys'
import {resetCommonData} from '@/services/common-data'
import {rememberConsent, rememberGuide} from '@/services/consent'
import {chooseEnv, getEnvAsync} from '@/services/environment'
import {saveLocale} from '@/services/intl'
import {navigatorOf} from '@/services/links'
import {NavigationService} from '@/services/navigation'
import {getShoppingMode} from '@/services/shopping-mode'
import type {Args} from '@/services/navigation/types'
import type {Sandbox} from '../../sandbox/control-client'
import {connect} from './backend'
import './lists'
import {resetStores} from './stores'
import {pass, settle, stir, stopTime, turn} from './time'

export {frozenAccount} from '../../sandbox/control-client'
export {mobiles} from '../../sandbox/sample/accounts'
export {
  choosePictures,
  fill,
  leaveAndReturn,
  press,
  pressBack,
  pressBoth,
  scrollToEnd,
  swipeBack,
  visitOtherApp,
} from './person'
export {change, pass, settle} from './time'

export interface Options {
  /** A phone number of `mobiles`. Without it the test runs as a guest. */
  as?: string
  /** Runs before the app starts. It can change the sandbox's data, plan failures and fill slots of the common data. */
  before?: (sandbox: Sandbox) => unknown
  stored?: Partial<Record<StoredKey, string>>
  /** The screens that are open between the tabs and the page. */
  over?: (RouteName | [RouteName, params: object])[]
  /** Further pages to draw. All others can be opened, but stay blank and send no requests. */
  also?: RouteName[]
}

const {setTopLevelNavigator} = NavigationService
let navigator: Parameters<typeof setTopLevelNavigator>[0] = null
NavigationService.setTopLevelNavigator = (next) => setTopLevelNavigator((navigator = next))

let close: (() => Promise<void>) | undefined

/**
 * Starts the app against a fresh session of the sandbox, opens the page, and waits until it shows the backend's
 * answers.
 *
 *     const {sandbox, sent, shown} = await openPage('OrderDetail', {orderId: 5}, {as: mobiles.shopper})
 *
 * The test fails if the sandbox refuses a request, or if anything is written to `console.error`, as when a page throws.
 * A test that expects an error silences it: `jest.spyOn(console, 'error').mockImplementation()`.
 */
export async function openPage<Name extends RouteName>(route: Name, ...rest: [...Args<Name>, options?: Options]) {
  const [params, {as, before, stored = {}, over = [], also = []} = {}] = rest as unknown[] as [object?, Options?]
  await closePage()
  const {sandbox, sent} = begin()
  for (const name of [route, ...also]) drawnPages.add(name)

  const env = await getEnvAsync() // Like a phone's build, a test begins with the environment `prod`.
  Object.assign(env, chooseEnv({name: 'sandbox', url: env.url}))
  await Promise.all([rememberConsent(), rememberGuide(), saveLocale('zh-CN'), as && sandbox.signIn(as)])
  // Pop-ups would cover Home and Market. A test that needs some sets them in `before`.
  await sandbox.setData({popUps: []})
  // Otherwise guests would be offered the free member card on many pages.
  await storage.set('MemberCardStatus', '{"isReject":true}')
  await before?.(sandbox)
  async function store() {
    await storage.setMultiple(Object.entries(stored) as [StoredKey, string][])
    // The shopping mode must be read before the page opens, which then shows itself in this mode at once.
    await getShoppingMode()
  }
  if (route === 'Home') await store() // Home opens together with the app, so its storage must be ready before.
  render(<App />)
  screen.toJSON = onlyTexts
  await settle()
  if (!navigator?.isReady()) await pass(1000) // The app waits a moment for Home's content.
  if (!navigator?.isReady()) throw new Error('The app has not started. Does a trouble hold up the start’s requests?')

  const go = (name: RouteName, params?: object) => {
    // With `push`, each login page would get a navigator of its own.
    const open = navigatorOf(name) ? NavigationService.navigate : NavigationService.push
    return (open as (name: RouteName, params?: object) => void)(name, params)
  }
  for (const below of over) await turn(() => (Array.isArray(below) ? go(...below) : go(below)))
  if (route !== 'Home') await store()
  await turn(() => go(route, params))
  await settle()

  return {
    sandbox,
    /** A "*" in the path stands for anything. */
    sent,
    shown: () => NavigationService.getCurrentNav()!,
    /** The lowest screen comes first. "Main" stands for the tabs, "Auth" for the login pages. */
    stack: () => navigator!.getRootState()!.routes.map(({name}) => name),
  }
}

/**
 * When a query finds nothing, its error lists only the texts on the screen. `screen.debug()` still prints the whole
 * tree.
 */
function onlyTexts() {
  const texts = screen.UNSAFE_root.findAll(
    (view) => String(view.type) === 'Text' && !isHiddenFromAccessibility(view),
  ).map(({children}) => children.filter((child) => typeof child === 'string').join(''))
  return {$$typeof: Symbol.for('react.test.json'), type: 'Shown', props: {}, children: [texts.join(' | ')]}
}

function begin() {
  const backend = connect()
  const errors: string[] = []
  const {error} = console
  const isExpected = jest.isMockFunction(error)
  if (!isExpected) console.error = (...parts) => void errors.push(format(...parts))
  globalThis.fetch = (...request) => {
    stir()
    return backend.fetch(...request)
  }
  stopTime()
  // In these tests answers may arrive during any `await`. Without this React would warn of each.
  Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: false})

  close = async () => {
    await cleanupAsync()
    // Requests and timers that still run are brought to their end, so that they don't disturb the next test.
    for (let rounds = 0; rounds < 3; rounds++) {
      await turn(backend.cutOff)
      await turn(jest.runOnlyPendingTimers)
    }
    queryClient.clear()
    resetStores()
    resetCommonData()
    await storage.clearStorage()
    drawnPages.clear()
    jest.clearAllTimers()
    jest.useRealTimers()
    // If the test has mocked `console.error`, that mock stays here: the test removes it. Restoring it would silence all
    // later tests.
    if (!isExpected) console.error = error
    const complaints = new Set([...backend.refusals, ...errors])
    if (complaints.size) throw new Error([...complaints].join('\n\n'))
  }
  return backend
}

export async function closePage() {
  const closing = close?.()
  close = undefined
  await closing
}

afterEach(closePage)
