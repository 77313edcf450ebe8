import type {StateCreator} from 'zustand/vanilla'

const real = jest.requireActual<typeof import('zustand/vanilla')>('zustand/vanilla')
const resets: (() => void)[] = []

function createStore<State>(begin?: StateCreator<State>) {
  if (!begin) return createStore // TypeScript needs the form `createStore<State>()(…)`.
  const store = real.createStore(begin)
  resets.push(() => store.setState(begin(store.setState, store.getState, store), true))
  return store
}

/** Replaces zustand in all tests. The stores work as usual, and are also registered here. */
export const zustand = {createStore}

/** Sets all stores of the app back to their first state: the common data, layers, toasts, and the stores of pages. */
export const resetStores = () => resets.forEach((reset) => reset())
