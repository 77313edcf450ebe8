import {useState, useSyncExternalStore} from 'react'
import {createStore} from 'zustand/vanilla'
import type {CommonData, Refresh, SlotDefinition, SlotDefinitions} from './types'

export type {CommonData, Refresh, Slot, SlotDefinitions} from './types'

type State = Record<string, unknown>

const store = createStore<State>(() => ({}))
const definitions: Record<string, SlotDefinition<never> | undefined> = {}
const asked = new Set<string>()

/** The app defines its slots once, at start. */
export function initCommonData(slots: SlotDefinitions) {
  Object.assign(definitions, slots)
  const started = Object.entries(definitions).filter(([, slot]) => slot?.initialData !== undefined)
  store.setState(Object.fromEntries(started.map(([key, slot]) => [key, slot?.initialData])))
}

async function load(key: string): Promise<State> {
  const definition = definitions[key]
  if (!definition?.load) return {}
  asked.add(key)
  try {
    const answer = {[key]: await definition.load()}
    store.setState(answer)
    return answer
  } catch (error) {
    if (!definition.onError) return {}
    const fallback = {[key]: definition.onError(error)}
    store.setState(fallback)
    return fallback
  } finally {
    asked.delete(key)
  }
}

/** Writes a slot, or asks the backend for some again. Functions outside components use it too. */
export const refresh = (async (keys: string | readonly string[], ...values: [unknown?]) => {
  if (typeof keys === 'string' && values.length) {
    const [value] = values
    store.setState((now) => ({[keys]: typeof value === 'function' ? value(now[keys]) : value}))
    return undefined
  }
  return Promise.all(
    [keys]
      .flat()
      .filter((key) => !asked.has(key))
      .map(load),
  )
}) as Refresh

/** For functions outside components. In components, `useCommonData` also redraws. */
export const getCommonData = () => store.getState() as Readonly<Partial<CommonData>>

// One for each component: it hands out the slots as they are now, and remembers which ones were read.
function createView() {
  const read = new Set<string>()
  let seen = store.getState()
  return {
    data: new Proxy({} as Readonly<Partial<CommonData>> & {refresh: Refresh}, {
      get(_, key: string) {
        if (key === 'refresh') return refresh
        read.add(key)
        return store.getState()[key]
      },
    }),
    snapshot() {
      const now = store.getState()
      if ([...read].some((key) => !Object.is(now[key], seen[key]))) seen = now
      return seen
    },
  }
}

/** What pages share. A component redraws only for the slots that it has read. */
export function useCommonData() {
  const [view] = useState(createView)
  useSyncExternalStore(store.subscribe, view.snapshot, view.snapshot)
  return view.data
}
