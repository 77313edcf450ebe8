const listeners = new WeakMap<Element, (width: number) => void>()

const observer = new ResizeObserver((changes) => {
  for (const {target, contentRect} of changes) {
    // On a covered page the width is 0.
    if (contentRect.width > 0) listeners.get(target)?.(contentRect.width)
  }
})

/**
 * React Native's `onLayout` would make the browser lay out the page once more for each text that scrolls into sight,
 * which takes a tenth of the time that a list of products needs.
 */
export const withWidth = (tell: (width: number) => void) => ({
  ref(element: Element | null) {
    if (!element) return
    listeners.set(element, tell)
    observer.observe(element)
  },
})
