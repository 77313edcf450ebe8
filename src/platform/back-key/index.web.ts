import type {BackKey} from './types'

let takers: readonly (() => void)[] = []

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
      const isBack = window.event?.type === 'popstate' && event.data.action.type === 'GO_BACK'
      if (!take || !isBack) return
      event.preventDefault()
      // The navigator is going forward again at this moment. A page that opened before it has arrived would get its
      // address at the wrong place in the history.
      window.addEventListener('popstate', () => setTimeout(take), {once: true})
    }),
}
