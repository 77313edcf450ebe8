import {getOuterWindow} from '../outer-window'
import type {BackKey} from './types'

let takers: readonly (() => void)[] = []

/**
 * Waits until the navigator has gone forward again to the page that refuses to close. If somebody presses Back once more
 * before that, the browser drops the navigator's step, and the address would belong to another page. So the navigator
 * doesn't hear of that press, and the missing steps are taken here. Browsers that are too old for `navigation` only get
 * the navigator's step.
 */
function whenForward(next: () => void) {
  const {navigation}: Partial<Window> = getOuterWindow()
  const place = (navigation?.currentEntry?.index ?? 0) + 1
  const countMissing = () => place - (navigation?.currentEntry?.index ?? place)
  const onPop = (event: Event) => {
    if (countMissing()) {
      event.stopImmediatePropagation()
      setTimeout(() => countMissing() && window.history.go(countMissing())) // `go(0)` would load the page again.
    } else {
      window.removeEventListener('popstate', onPop, true)
      next()
    }
  }
  window.addEventListener('popstate', onPop, true)
}

/**
 * The last event that has closed a page. The browser's Back closes only one. If the app then closes another, such as a
 * page for members after the login page, that can happen during the same event.
 */
let lastEvent: Event | undefined

/**
 * The browser's Back button. The navigator follows Back at once, and undoes the step if the page refuses to close. Two
 * steps can't be refused: one to a page from before the app was last loaded, and one between tabs, since it closes no
 * page.
 */
export const backKey: BackKey = {
  take(onPress) {
    takers = [...takers, onPress]
    return () => {
      takers = takers.filter((taker) => taker !== onPress)
    }
  },

  guard: (page) =>
    page.addListener('beforeRemove', (event) => {
      const take = takers.at(-1)
      // Only the browser's Back is refused. A page that the app itself closes may go.
      const {event: now} = window
      const isBack = now?.type === 'popstate' && now !== lastEvent && event.data.action.type === 'GO_BACK'
      lastEvent = now
      if (!take || !isBack) return
      event.preventDefault()
      // The navigator is going forward again at this moment. A page that opened before it has arrived would get its
      // address at the wrong place in the history.
      whenForward(() => setTimeout(take))
    }),
}
