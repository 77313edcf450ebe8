import {createStore} from 'zustand/vanilla'

const count = createStore(() => 0)
const add = (change: number) => count.setState((now) => now + change, true)

/**
 * Marks what mustn't be disturbed until it ends: a change that is being sent, a payment, or a camera that the person has
 * opened.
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
