import type {StateCreator} from 'zustand/vanilla'

const real = jest.requireActual<typeof import('zustand/vanilla')>('zustand/vanilla')
const resets: (() => void)[] = []

function createStore<State>(begin?: StateCreator<State>) {
  if (!begin) return createStore // TypeScript needs the form `createStore<State>()(…)`.
  const store = real.createStore(begin)
  resets.push(() => store.setState(begin(store.setState, store.getState, store), true))
  return store
}

/** Replaces zustand in all tests, so that `resetStores` knows every store of the app. */
export const zustand = {createStore}

export const resetStores = () => resets.forEach((reset) => reset())
