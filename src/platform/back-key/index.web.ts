import type {BackKey} from './types'

let takers: readonly (() => void)[] = []

/**
 * The browser's Back button. The navigator follows Back at once, and undoes the step if the page refuses to close. Two
 * steps can't be refused: one to a page from before the app was last loaded, and one between tabs, since it closes no
 * page.
 */
const getPlace = () => window.navigation?.currentEntry?.index ?? 0

/**
 * Waits until the navigator has gone forward by one step. If somebody presses Back again before that, the browser drops
 * this step, and the navigator would stay on a page to which the address doesn't belong. So the step is made up for, and
 * the navigator doesn't hear of the second Back. Browsers that are too old to tell their place in the history can't do
 * this.
 */
function whenReturned(next: () => void) {
  const place = getPlace() + 1
  const onPop = (event: Event) => {
    const missing = window.navigation ? place - getPlace() : 0
    if (missing) {
      event.stopImmediatePropagation()
      return void setTimeout(() => window.history.go(place - getPlace()))
    }
    window.removeEventListener('popstate', onPop, true)
    next()
  }
  window.addEventListener('popstate', onPop, true)
}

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
      const isBack = window.event?.type === 'popstate' && event.data.action.type === 'GO_BACK'
      if (!take || !isBack) return
      event.preventDefault()
      // The navigator is going forward again at this moment. A page that opened before it has arrived would get its
      // address at the wrong place in the history.
      whenReturned(() => setTimeout(take))
    }),
}
