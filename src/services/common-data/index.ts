import {useState, useSyncExternalStore} from 'react'
import {mapValues} from 'es-toolkit/object/mapValues'
import {omit} from 'es-toolkit/object/omit'
import {createStore} from 'zustand/vanilla'
import {endPerson} from '@/api/changes'
import {queryClient} from '@/api/query-client'
import {beginSession, RequestError, sendForAll, START_TIMEOUT} from '@/api/request'
import type {RequestOptions} from '@/api/types'
import {otherTabs} from '@/platform/other-tabs'
import {storage} from '@/platform/storage'
import {round} from '@/utils/round'
import {slots} from './slots'
import type {CommonData, Owner, Refresh, SlotDefinition} from './types'

export type {CommonData, PositionInfo} from './types'

type State = Record<string, unknown>

const definitions = slots as Record<string, SlotDefinition<unknown>>
const store = createStore<State>(() => mapValues(definitions, ({initialData}) => initialData))

const OWNER = 'lastUserId'

/** The person whose cart, cards and orders are shown: the user, or the customer for whom staff order. */
export const shopperIdOf = ({customerId, user}: Pick<CommonData, 'customerId' | 'user'>) => customerId ?? user.id
export const shopperMobileOf = (data: Pick<CommonData, 'customerId' | 'customerMobile' | 'user'>) =>
  data.customerId ? data.customerMobile : data.user.mobile

/** For functions outside components. In components, `useCommonData` also redraws. */
export const getCommonData = () => store.getState() as unknown as Readonly<CommonData>

/** The number of writes and requests of each slot. */
const turns: Record<string, number> = {}
const nextTurn = (key: string) => (turns[key] = (turns[key] ?? 0) + 1)

/** The write or request from which each slot has its value. The answers to earlier requests don't count. */
const shownTurns: Record<string, number> = {}
const outdateRequests = (key: string) => (shownTurns[key] = nextTurn(key))

function write(key: string, value: unknown) {
  outdateRequests(key)
  store.setState({[key]: value})
}

const startSlots = Object.keys(definitions).filter((key) => definitions[key].isForStart)

/** Slots that the backend couldn't fill yet. A refusal is an answer. */
const missing = new Set(startSlots)

/** The request got no answer, or the backend has failed, has too much to do or is closed for maintenance. */
export const isBackendOut = (error: unknown) =>
  error instanceof RequestError &&
  ((error.status ?? 500) >= 500 || error.status === 429 || error.code === 'system.upgrading')

async function load(key: string, options?: RequestOptions): Promise<State> {
  const definition = definitions[key]
  if (!definition.load) return {}
  const turn = nextTurn(key)
  missing.delete(key)
  let value: unknown
  try {
    value = await sendForAll(() => definition.load!({quiet: true, ...options}))
  } catch (error) {
    const isNeeded = definition.isForStart || definition.isAskedAgain
    if (isNeeded && isBackendOut(error) && turns[key] === turn) missing.add(key)
    if (!definition.onError) return {}
    value = definition.onError(error, store.getState()[key])
    if (turns[key] !== turn) return {[key]: value}
  }
  if (turn > (shownTurns[key] ?? 0)) {
    shownTurns[key] = turn
    store.setState({[key]: value})
  }
  return {[key]: value}
}

const asked = new Map<string, Promise<State>>()

/**
 * Components that appear together share one request. A later caller sends a new one, because it wants to see a later
 * change.
 */
function loadOnce(key: string) {
  const loading = asked.get(key) ?? load(key)
  asked.set(key, loading)
  queueMicrotask(() => asked.delete(key))
  return loading
}

/** Writes a slot, or asks the backend again for one or several. Functions outside of components can use it too. */
export const refresh = (async (keys: string | readonly string[], ...values: [unknown?]) => {
  if (typeof keys !== 'string' || !values.length) return Promise.all([keys].flat().map(loadOnce))
  const [value] = values
  const isChange = typeof value === 'function'
  if (keys === 'preOrderCommonData' && !isChange) guestsPurchase = isKnownGuest() ? value : undefined
  write(keys, isChange ? value(store.getState()[keys]) : value)
  return undefined
}) as Refresh

/**
 * Called on every change of route. If the backend can't answer at the start, the app starts as for a guest, and this
 * asks again until an answer comes. It never rejects, and never opens the login page.
 */
export async function loadMissingSlots() {
  await Promise.all([...missing].map((key) => load(key, {preventToLogin: true, timeout: START_TIMEOUT})))
}

/**
 * Loads the start slots. Home doesn't wait for them. Code that depends on who is signed in reads `isStarting`, or
 * awaits `untilStarted`.
 */
export async function beginStart() {
  write('isStarting', true)
  ownerId ??= Number(await storage.get(OWNER)) || undefined
  await loadMissingSlots()
  write('isStarting', false)
}

export async function until(isSo: (data: Readonly<CommonData>) => boolean) {
  if (!isSo(getCommonData())) {
    await new Promise<void>((resolve) => {
      const stop = store.subscribe(() => {
        if (!isSo(getCommonData())) return
        stop()
        resolve()
      })
    })
  }
  return getCommonData()
}

/** Resolves when the user and the operator's settings have come, or when it is clear that nobody answers. */
export const untilStarted = () => until(({isStarting}) => !isStarting)

/** Restores the state before the start, for tests that start the app many times. */
export function resetCommonData() {
  ownerId = undefined
  guestsPurchase = undefined
  store.setState(store.getInitialState(), true)
  missing.clear()
  for (const key of startSlots) missing.add(key)
}

/** The initial values of these owners' slots. `user` isn't among them, because it belongs to the next person. */
function emptied(...owners: Owner[]): State {
  const keys = Object.keys(definitions).filter((key) => key !== 'user' && owners.includes(definitions[key].of))
  keys.forEach(outdateRequests)
  return Object.fromEntries(keys.map((key) => [key, definitions[key].initialData]))
}

/**
 * The id of the person to whom the slots and stored texts belong, even after their login has expired and at the next
 * start.
 */
let ownerId: number | undefined

/** What a guest has begun to buy. Whoever signs in next goes on with it, even if the slots belonged to somebody else. */
let guestsPurchase: unknown

/** The backend has said that nobody is signed in. */
function isKnownGuest() {
  const {user} = getCommonData()
  return !user.id && user !== slots.user.initialData
}

/**
 * The chosen place may be the person's home. What stays is the district, because its merchant is shown, and the
 * coordinates to a kilometre. With more exact ones, the map would find the house again.
 */
function withoutDoor({autoPosition, changedPosition}: Readonly<CommonData>) {
  const {longitude, latitude, addressComponent = {}} = changedPosition
  if (longitude === undefined || latitude === undefined || longitude === autoPosition.longitude) return changedPosition
  return {
    ...omit(changedPosition, ['address', 'poi']),
    longitude: round(longitude, 2),
    latitude: round(latitude, 2),
    reGeocodeName: addressComponent.district ?? '',
    addressComponent: omit(addressComponent, ['street', 'streetNumber']),
  }
}

function forgetOwner(user: CommonData['user']) {
  queryClient.clear()
  endPerson()
  otherTabs.forgetPages()
  store.setState({
    ...emptied('person', 'customer'),
    preOrderCommonData: guestsPurchase,
    changedPosition: withoutDoor(getCommonData()),
    user,
  })
  return storage.forget('person', 'run')
}

/**
 * Deletes everything that belongs to a person who signs out. The same happens when somebody else signs in. An expired
 * login deletes nothing, since the same person may come back.
 */
export function forgetPerson() {
  ownerId = undefined
  outdateRequests('user')
  return forgetOwner({})
}

store.subscribe((_, last) => {
  const {user} = getCommonData()
  if (!user.id || user.id === (last as unknown as CommonData).user.id) return
  beginSession()
  if (ownerId !== user.id) {
    if (ownerId) {
      void forgetOwner(user)
      // Earlier answers may belong to the last user.
      for (const key of ['memberInfo', 'distributorInfo']) void load(key, {preventToLogin: true})
    }
    ownerId = user.id
    void storage.set(OWNER, String(user.id))
  }
  guestsPurchase = undefined // From now on it is this person's.
})

let customerId: number | undefined

store.subscribe(() => {
  const lastId = customerId
  customerId = getCommonData().customerId
  if (customerId === lastId) return
  endPerson()
  store.setState(emptied('customer'))
  if (getCommonData().user.id) void refresh(['memberInfo', 'cartCount'])
})

// Each component has its own view, which returns the current slots and remembers those that were read.
function createView() {
  const read = new Map<string, unknown>()
  let shown = store.getState()
  return {
    data: new Proxy({} as Readonly<CommonData> & {refresh: Refresh}, {
      get(_, key: string) {
        if (key === 'refresh') return refresh
        const value = store.getState()[key]
        read.set(key, value)
        return value
      },
    }),
    snapshot() {
      const now = store.getState()
      for (const [key, value] of read) {
        if (Object.is(now[key], value)) continue
        read.set(key, now[key])
        shown = now
      }
      return shown
    },
  }
}

/** The data that pages share. A component redraws only for the slots that it has read. */
export function useCommonData() {
  const [view] = useState(createView)
  useSyncExternalStore(store.subscribe, view.snapshot, view.snapshot)
  return view.data
}

/** The operator's settings. Any of them may be missing. */
export const useAppConfig = () => useCommonData().appConfig
