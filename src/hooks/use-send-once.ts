import {useCallback, useRef, useState} from 'react'
import {delay} from 'es-toolkit/promise/delay'
import {forSamePerson} from '@/api/changes'
import {RequestError} from '@/api/request'
import {PlatformError} from '@/platform/error'
import {markUnderWay} from '@/platform/under-way'
import {usePersistFn} from './use-persist-fn'
import {useStillShown} from './use-still-shown'

const hasChangedMind = (error: unknown) => error instanceof PlatformError && error.reason === 'cancelled'

export const byId = ({id}: {id: number | string}) => id

type Action<Args extends unknown[]> = (...args: Args) => unknown
/** Tells one row from another. It gets the action's first argument. */
type WhichOf<Args extends unknown[]> = (row: Args[0]) => unknown

/**
 * One press makes one record: `run` does nothing while the action is under way, so the action has to await everything
 * that belongs to it. Buttons that exclude each other share one `run`. For a list whose rows can each be pressed, use
 * `useSendEach` or `useSendLast`.
 *
 * An action that opens, closes or replaces a page after an answer or a pause first asks whether the person is still
 * there:
 *
 *     const [save, isSaving, isStillShown] = useSendOnce(async () => {
 *       await saveAddress(address)
 *       if (await isStillShown(DOUBLE_TAP_MS)) NavigationService.goBack()
 *     })
 *
 * The action needs no `catch`: a request that fails has shown its message, ends the action and frees the button. `run`
 * never rejects, and is the same function on every draw.
 */
export const useSendOnce = <Args extends unknown[]>(action: Action<Args>) => usePresses(action)

/**
 * For rows that are changed independently of each other. A second press on the same row is ignored, and a press on
 * another row waits until the first is done.
 *
 *     const [remove] = useSendEach(byId, async (card: Card) => { … })
 */
export const useSendEach = <Args extends unknown[]>(whichOf: WhichOf<NoInfer<Args>>, action: Action<Args>) =>
  usePresses(action, whichOf)

/** For rows of which only one can be meant, such as links to a page. If several are pressed, the last one counts. */
export const useSendLast = <Args extends unknown[]>(whichOf: WhichOf<NoInfer<Args>>, action: Action<Args>) =>
  usePresses(action, whichOf, true)

function usePresses<Args extends unknown[]>(action: Action<Args>, whichOf?: WhichOf<Args>, isLastMeant = false) {
  const [isBusy, setBusy] = useState(false)
  /** The first press is under way, and the others wait for it. */
  const presses = useRef<{which: unknown; end: Promise<void>}[]>([])
  const endPause = useRef(() => {})
  const act = usePersistFn(action)

  const run = usePersistFn(async (...args: Args) => {
    const which = whichOf?.(args[0])
    if (isLastMeant) presses.current.splice(1)
    if (presses.current.some((press) => press.which === which)) return
    const last = presses.current.at(-1)
    let tellEnd = () => {}
    const press = {which, end: new Promise<void>((resolve) => (tellEnd = resolve))}
    presses.current.push(press)
    setBusy(true)
    try {
      if (last) {
        endPause.current()
        await forSamePerson(last.end)
        await delay(0) // The next action depends on what the last one has changed, so those changes are drawn first.
      }
      if (presses.current.includes(press)) await markUnderWay(async () => act(...args))
    } catch (error) {
      if (!(error instanceof RequestError) && !hasChangedMind(error)) console.error(error)
    } finally {
      presses.current = presses.current.filter((other) => other !== press)
      if (!presses.current.length) setBusy(false)
      tellEnd()
    }
  })

  const isPageShown = useStillShown()
  /** A person who has meanwhile pressed another row has also moved on, and doesn't wait for the end of a pause. */
  const isStillShown = useCallback(
    async (afterMs?: number) => {
      if (presses.current.length > 1) return false
      const nextPress = new Promise<false>((resolve) => (endPause.current = () => resolve(false)))
      return Promise.race([isPageShown(afterMs), nextPress])
    },
    [isPageShown],
  )
  return [run, isBusy, isStillShown] as const
}
