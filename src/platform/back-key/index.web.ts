import type {BackKey} from './types'

let takers: (() => void)[] = []

/**
 * The browser's Back button. The navigator follows it at once, and undoes it if the page refuses to go. It can't undo a
 * step beyond the page that the browser has loaded, by a link or anew: that one leaves, whoever has taken the key.
 */
export const backKey: BackKey = {
  take(onPress, page) {
    takers.push(onPress)
    const stop = page?.addListener('beforeRemove', (event) => {
      // What the app itself closes may go.
      const isBack = window.event?.type === 'popstate' && event.data.action.type === 'GO_BACK'
      if (!isBack || event.defaultPrevented) return
      event.preventDefault()
      takers.at(-1)?.()
    })
    return () => {
      takers = takers.filter((taker) => taker !== onPress)
      stop?.()
    }
  },
}
