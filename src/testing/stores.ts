import type {StateCreator} from 'zustand/vanilla'

const real = jest.requireActual<typeof import('zustand/vanilla')>('zustand/vanilla')
const resets: (() => void)[] = []

function createStore<State>(begin?: StateCreator<State>) {
  if (!begin) return createStore // createStore<State>()(…)
  const store = real.createStore(begin)
  resets.push(() => store.setState(begin(store.setState, store.getState, store), true))
  return store
}

/** In the library's place, in all tests: the same stores, but known here. */
export const zustand = {createStore}

/** Every store of the app is as at its start: common data, layers, toasts, and what pages keep in one. */
export const resetStores = () => resets.forEach((reset) => reset())
