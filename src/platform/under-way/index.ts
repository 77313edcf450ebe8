import {createStore} from 'zustand/vanilla'

const count = createStore(() => 0)
const add = (change: number) => count.setState((now) => now + change, true)

/**
 * Marks what the person has begun: a change that is being sent, a payment, or a camera that they have opened. Until it
 * ends, pages don't load again by themselves. If one of its requests needs a login, it is sent again after the login.
 */
export async function markUnderWay<Result>(work: () => Promise<Result>) {
  add(1)
  try {
    return await work()
  } finally {
    add(-1)
  }
}

export const isAnythingUnderWay = () => count.getState() > 0

/** Calls the function once, when nothing is under way any more. Returns a function that calls it off. */
export function onceAllIsDone(goOn: () => unknown) {
  const callOff = count.subscribe((now) => {
    if (now) return
    callOff()
    goOn()
  })
  return callOff
}
