// While a page is open, time stands still unless the test lets it pass: so a test is as fast as it can be, and the same
// on a busy machine. `findBy…` and `waitFor` let up to a second pass.
import {act, screen} from '@testing-library/react-native'

const FRAME = 16

export function stopTime() {
  jest.useFakeTimers({doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate']})
  // Else an animation is drawn a thousand times a second.
  globalThis.requestAnimationFrame = (draw) => Number(setTimeout(() => draw(Date.now()), FRAME))
}

/** What `step` sets off is answered and drawn. */
export const turn = (step: () => void) =>
  act(async () => {
    step()
    await new Promise((resolve) => setImmediate(resolve))
  })

let activity = 0

/** Something has begun that may lead to more, such as a request. */
export const stir = () => void activity++

/** Between an answer and the next request that it leads to lie at most so many drawings and timers without a delay. */
const QUIET_TURNS = 4
const MOST_TURNS = 200

/** React's own record of a component. To look through these takes a hundredth of the time that `screen` would need. */
interface Fiber {
  memoizedProps: {role?: string; isLeaving?: boolean} | null
  child: Fiber | null
  sibling: Fiber | null
}

/** Until it has gone it hides the page, and a test would find nothing there: also not what should have vanished. */
const isDialogLeaving = () => holdsLeaving((screen.UNSAFE_root as unknown as {_currentFiber(): Fiber})._currentFiber())

function holdsLeaving({memoizedProps, child}: Fiber, isInDialog = false): boolean {
  isInDialog ||= memoizedProps?.role === 'dialog'
  if (isInDialog && memoizedProps?.isLeaving) return true
  for (let next = child; next; next = next.sibling) if (holdsLeaving(next, isInDialog)) return true
  return false
}

/**
 * Until all has happened that takes no time: requests, their answers, what is drawn of them, what that asks for. Only a
 * dialog or a sheet that was closed gets the moment that it needs to go.
 */
export async function settle() {
  for (let quiet = 0, turns = 0; quiet < QUIET_TURNS; turns++) {
    if (turns === MOST_TURNS) throw new Error('The page asks the backend without end')
    const before = activity
    await turn(() => jest.advanceTimersByTime(1))
    for (let ms = 0; ms < 1000 && isDialogLeaving(); ms += FRAME) await turn(() => jest.advanceTimersByTime(FRAME))
    quiet = activity === before ? quiet + 1 : 0
  }
}

/** Does what no press does, such as going back or writing a slot, and waits for the answers that it leads to. */
export async function change(step: () => unknown) {
  await turn(step)
  await settle()
}

/** Lets time pass, for the phone and the sandbox alike. */
export async function pass(milliseconds: number) {
  let isOver = false
  setTimeout(() => (isOver = true), milliseconds)
  // One by one: a timer's effect may set the next one.
  while (!isOver) await turn(() => jest.advanceTimersToNextTimer())
  await settle()
}
