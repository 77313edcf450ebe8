import {createStore} from 'zustand/vanilla'
import {PlatformError} from '../error'

const store = createStore(() => ({count: 0, failures: 0}))
const {getState, setState} = store

/**
 * Marks what the person has begun: a change that is being sent, a payment, or a camera that they have opened. Until it
 * ends, pages don't load again by themselves. If one of its requests needs a login, it is sent again after the login.
 */
export async function markUnderWay<Result>(work: () => Promise<Result>) {
  setState(({count}) => ({count: count + 1}))
  try {
    return await work()
  } catch (error) {
    if (!(error instanceof PlatformError)) setState(({failures}) => ({failures: failures + 1}))
    throw error
  } finally {
    setState(({count}) => ({count: count - 1}))
  }
}

export const isAnythingUnderWay = () => getState().count > 0

/**
 * Calls the function whenever nothing is under way any more, and tells it whether anything has failed since this call.
 * Returns a function that ends this.
 */
export function onAllDone(goOn: (hasFailed: boolean) => unknown) {
  let known = getState().failures
  return store.subscribe(({count, failures}, before) => {
    if (count || !before.count) return
    const hasFailed = failures > known
    known = failures
    goOn(hasFailed)
  })
}
