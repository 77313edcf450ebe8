import type {BackKey} from './types'

let takers: readonly (() => void)[] = []

/**
 * The browser's Back button. The navigator follows it at once, and undoes it if the page refuses to go. It can't undo a
 * step beyond the page that the browser has loaded, by a link or anew: that one leaves, whoever has taken the key. Nor
 * does a step between tabs close a page.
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
      // What the app itself closes may go.
      const isBack = window.event?.type === 'popstate' && event.data.action.type === 'GO_BACK'
      if (!take || !isBack) return
      event.preventDefault()
      // The navigator now goes forward again. Until it is there, a page that opens would get its address in the wrong place.
      window.addEventListener('popstate', () => setTimeout(take), {once: true})
    }),
}
