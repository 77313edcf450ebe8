import {drawnPages} from './drawn-pages' // before the app, in which it stands in for some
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

export {frozenAccount, maintenance} from '../../sandbox/control-client'
export {mobiles} from '../../sandbox/sample/accounts'
export {fill, press, pressBack, pressBoth, scrollToEnd} from './person'
export {change, pass, settle} from './time'

export interface Options {
  /** The number of the account that is signed in, such as `mobiles.shopper`. None: a guest. */
  as?: string
  /** Before the app starts: the sandbox's data and troubles, slots of the common data. */
  before?: (sandbox: Sandbox) => unknown
  /** What the pages before this one have put into the storage. */
  stored?: Partial<Record<StoredKey, string>>
  /** The screens between the tabs and the page. */
  over?: (RouteName | [RouteName, params: object])[]
  /** Other pages that are drawn too. All the rest open, but stay blank and ask for nothing. */
  also?: RouteName[]
}

const {setTopLevelNavigator} = NavigationService
let navigator: Parameters<typeof setTopLevelNavigator>[0] = null
NavigationService.setTopLevelNavigator = (next) => setTopLevelNavigator((navigator = next))

let close: (() => Promise<void>) | undefined

/**
 * Starts the app against a fresh session of the sandbox, opens the page, and waits until it shows its answers.
 *
 *     const {sandbox, sent, shown} = await openPage('OrderDetail', {orderId: 5}, {as: mobiles.shopper})
 *
 * The test fails when the sandbox refuses a request, or when an error is written to the console, as for a page that
 * throws. Who expects one says so: `jest.spyOn(console, 'error').mockImplementation()`.
 */
export async function openPage<Name extends RouteName>(route: Name, ...rest: [...Args<Name>, options?: Options]) {
  const [params, {as, before, stored = {}, over = [], also = []} = {}] = rest as unknown[] as [object?, Options?]
  await closePage()
  const {sandbox, sent} = begin()
  for (const name of [route, ...also]) drawnPages.add(name)

  const env = await getEnvAsync() // a test is built for `prod`, as a phone is
  Object.assign(env, chooseEnv({name: 'sandbox', url: env.url}))
  await Promise.all([rememberConsent(), rememberGuide(), saveLocale('zh-CN'), as && sandbox.signIn(as)])
  // They would cover Home and Market: a test that wants some sets them.
  await sandbox.setData({popUps: []})
  await storage.set('MemberCardStatus', '{"isReject":true}') // a guest has refused the free card
  await before?.(sandbox)
  async function store() {
    await storage.setMultiple(Object.entries(stored) as [StoredKey, string][])
    await getShoppingMode() // the page shows itself in this one from the start
  }
  if (route === 'Home') await store() // it is there from the start
  render(<App />)
  screen.toJSON = onlyTexts
  await settle()
  if (!navigator?.isReady()) await pass(1000) // it waits a moment for Home's page
  if (!navigator?.isReady()) throw new Error('The app has not started. Does a trouble hold up the start’s requests?')

  const go = (name: RouteName, params?: object) => {
    // Pushed, each login page would get a navigator of its own.
    const open = navigatorOf(name) ? NavigationService.navigate : NavigationService.push
    return (open as (name: RouteName, params?: object) => void)(name, params)
  }
  for (const below of over) await turn(() => (Array.isArray(below) ? go(...below) : go(below)))
  if (route !== 'Home') await store()
  await turn(() => go(route, params))
  await settle()

  return {
    /** Its data, troubles and clock. */
    sandbox,
    /** The requests so far to a path, in which `*` stands for anything. */
    sent,
    /** Name and parameters of the screen in front. */
    shown: () => NavigationService.getCurrentNav()!,
    /** The names of all open screens, the lowest first. The tabs are "Main", the login pages "Auth". */
    stack: () => navigator!.getRootState()!.routes.map(({name}) => name),
  }
}

/** What a query prints that finds nothing. The whole tree, hundreds of lines, is `screen.debug()`'s. */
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
  // Answers come whenever the test waits for anything. That is as it should be, and no reason for React to warn.
  Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: false})

  close = async () => {
    await cleanupAsync()
    // What waits for an answer or a time comes to its end, and frees what it holds for the next test.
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
    // A test's own spy is not put back: restored meanwhile, it would silence all later tests.
    if (!isExpected) console.error = error
    const complaints = new Set([...backend.refusals, ...errors])
    if (complaints.size) throw new Error([...complaints].join('\n\n'))
  }
  return backend
}

/** Happens by itself after each test. */
export async function closePage() {
  const closing = close?.()
  close = undefined
  await closing
}

afterEach(closePage)
