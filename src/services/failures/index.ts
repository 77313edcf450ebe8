import {forSamePerson} from '@/api/changes'
import {mayBeDone, RequestError, sendWith} from '@/api/request'
import {Toast, useOpenToasts} from '@/kit/toast'
import {isAnythingUnderWay} from '@/platform/under-way'
import {t} from '@/services/intl'

const UNANSWERED = ['request.offline', 'request.timeout', 'request.broken'] as const

/**
 * What a person can read about a failed request. The backend's messages are in the person's language. If no answer came,
 * the app needs a text of its own. Other errors are faults of the app, and have no text for people.
 */
export function reasonOf(error: unknown) {
  if (!(error instanceof RequestError)) return undefined
  const unanswered = UNANSWERED.find((one) => one === error.code)
  return unanswered ? t(`common.${unanswered}`) : error.message
}

const TOAST_MS = 3000
const toasts = new Map<string, {close: () => void; end: ReturnType<typeof setTimeout>}>()

/** A toast that still shows stays longer, because the person may have pressed again. */
function showToast(reason: string) {
  const last = toasts.get(reason)
  clearTimeout(last?.end)
  const isShown = last && useOpenToasts.getState().at(-1)?.close === last.close
  if (!isShown) last?.close() // A newer toast hides this one.
  const close = isShown ? last.close : Toast.info(reason, 0)
  toasts.set(reason, {close, end: setTimeout(close, TOAST_MS)})
}

/** The reasons that the page in front gives in place of its content. */
const drawn: string[] = []

/** Marks that the page in front gives this reason itself, until the returned function is called. */
export function drawReason(reason: string) {
  toasts.get(reason)?.close() // Another part of the page may have failed first.
  drawn.push(reason)
  return () => void drawn.splice(drawn.indexOf(reason), 1)
}

/**
 * Shows the reason as a toast. If several requests fail for the same reason, people read it only once. After a press
 * they always do. `about` names the record that the request was about.
 */
export function showFailure(error: unknown, about?: string) {
  const reason = reasonOf(error) ?? t('common.request.broken')
  if (isAnythingUnderWay() || !drawn.includes(reason)) showToast(about ? `${reason}\n${about}` : reason)
}

const untold = new WeakSet<object>()

/** Keeps a failure until the page that waits for the answer has drawn what is left of it. */
export const leaveToPage = (error: object) => void untold.add(error)

/** Calls `go` once no other message than that of a failure shows. Returns a function that gives this up. */
export function afterMessages(go: () => unknown) {
  const isFailure = ({close}: {close: () => void}) => [...toasts.values()].some((toast) => toast.close === close)
  const goIfRead = () => {
    if (!useOpenToasts.getState().every(isFailure)) return
    stop()
    go()
  }
  const stop = useOpenToasts.subscribe(goIfRead)
  goIfRead()
  return stop
}

/** Called by a page after it has drawn a failure. Shows a toast, unless the page gives the reason itself. */
export function tellFailure(error: unknown) {
  const reason = reasonOf(error)
  if (untold.delete(error as object) && reason && !drawn.includes(reason)) showToast(reason)
}

/** Ends a press as if its request had failed, so that the page reads again what it shows. */
export function refuse(reason: string): never {
  const error = new RequestError('request.refused', reason, 200)
  showFailure(error)
  throw error
}

/** Adds a line to the message about a request that has failed. If no such message shows, the line stands alone. */
export function tellMore(line: string) {
  const newest = useOpenToasts.getState().at(-1)
  const [reason] = [...toasts].find(([, {close}]) => close === newest?.close) ?? []
  if (!reason?.endsWith(line)) showToast(reason ? `${reason}\n${line}` : line)
}

/** What a search answers if it finds nothing. */
export type Nothing = false | null | undefined

/**
 * If the answer to a request is lost, or is the status 500, the backend may have done what was asked. Then `find` looks
 * for it. What it finds counts as the answer:
 *
 *     await findIfLost(postReceiveCard(card), () => getMemberCard(card.merchantId))
 */
export const findIfLost = <Answer, Found>(request: Promise<Answer>, find: () => Promise<Found | Nothing>) =>
  forSamePerson(
    request.catch(async (error: unknown) => {
      const found = mayBeDone(error) && (await sendWith({quiet: true}, find))
      if (!found) throw error
      Toast.hide() // The message about the failure would ask for another try.
      return found
    }),
  )
