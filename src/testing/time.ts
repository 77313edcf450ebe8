// While a page is open, time stands still unless the test lets it pass. So tests are fast, and give the same result on
// a busy machine. `findBy…` and `waitFor` let up to 15 seconds pass.
import {act, screen} from '@testing-library/react-native'

const FRAME = 16

export function stopTime() {
  jest.useFakeTimers({doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate']})
  // jest's own version would draw animations a thousand times a second.
  globalThis.requestAnimationFrame = (draw) => Number(setTimeout(() => draw(Date.now()), FRAME))
}

/** Runs `step`, and lets React draw what it has changed. */
export const turn = (step: () => void) =>
  act(async () => {
    step()
    await new Promise((resolve) => setImmediate(resolve))
  })

let activity = 0

/** Call this when something begins that the page may react to, such as a request. `settle` then goes on waiting. */
export const stir = () => void activity++

/**
 * The number of turns that the app may need between an answer and the next request that follows from it. If nothing has
 * begun after them, the page is ready.
 */
const QUIET_TURNS = 4
const MOST_TURNS = 200

/** React's internal record of a component. Searching these takes a hundredth of the time that `screen` needs. */
interface Fiber {
  memoizedProps: {role?: string; isLeaving?: boolean} | null
  child: Fiber | null
  sibling: Fiber | null
}

/**
 * Whether a closed dialog or sheet is still fading out. Until it is gone, the page below counts as hidden, and queries
 * find nothing on it.
 */
const isDialogLeaving = () => holdsLeaving((screen.UNSAFE_root as unknown as {_currentFiber(): Fiber})._currentFiber())

function holdsLeaving({memoizedProps, child}: Fiber, isInDialog = false): boolean {
  isInDialog ||= memoizedProps?.role === 'dialog'
  if (isInDialog && memoizedProps?.isLeaving) return true
  for (let next = child; next; next = next.sibling) if (holdsLeaving(next, isInDialog)) return true
  return false
}

/**
 * Waits until the page has sent its requests and has drawn all answers. Time doesn't pass meanwhile, except for a
 * closed dialog or sheet that is fading out.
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

/**
 * Runs `step` and waits for the answers that follow. Use it for what isn't a press, such as going back or writing a
 * slot.
 */
export async function change(step: () => unknown) {
  await turn(step)
  await settle()
}

/** Lets time pass, for both the phone and the sandbox. */
export async function pass(milliseconds: number) {
  let isOver = false
  setTimeout(() => (isOver = true), milliseconds)
  // Timers run one by one, because each may start the next one.
  while (!isOver) await turn(() => jest.advanceTimersToNextTimer())
  await settle()
}
