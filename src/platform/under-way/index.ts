import {createStore} from 'zustand/vanilla'
import {PlatformError} from '../error'

const store = createStore(() => ({count: 0, hasFailed: false}))
const {getState, setState} = store

/**
 * Marks what the person has begun: a change that is being sent, a payment, or a camera that they have opened. Until it
 * ends, pages don't load again by themselves. If one of its requests needs a login, it is sent again after the login.
 */
export async function markUnderWay<Result>(work: () => Promise<Result>) {
  setState(({count, hasFailed}) => ({count: count + 1, hasFailed: count > 0 && hasFailed}))
  try {
    return await work()
  } catch (error) {
    if (!(error instanceof PlatformError)) setState({hasFailed: true})
    throw error
  } finally {
    setState(({count}) => ({count: count - 1}))
  }
}

export const isAnythingUnderWay = () => getState().count > 0

/**
 * Calls the function whenever nothing is under way any more, and tells it whether anything has failed. Returns a
 * function that ends this.
 */
export const onAllDone = (goOn: (hasFailed: boolean) => unknown) =>
  store.subscribe(({count}, before) => {
    if (!count && before.count) goOn(before.hasFailed)
  })
