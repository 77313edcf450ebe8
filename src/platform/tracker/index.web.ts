/*
 * Lets one browser observer, shared by all elements, report when enough of an element has come
 * into sight.
 */
import type {Tracker} from './types'

export type {Tracker}

const watched = new Map<Element, () => void>()
/**
 * Observing an element anew brings a first report at once; this set keeps it from counting twice.
 */
const inSight = new WeakSet<Element>()

const areaOf = ({width, height}: DOMRectReadOnly) => width * height

/**
 * The steps are needed for large elements: one of twice the window's area counts from a quarter of
 * itself, which the step at 0.3 notices.
 */
const observer = new IntersectionObserver(
  (changes) => {
    for (const {target, isIntersecting, intersectionRect, boundingClientRect} of changes) {
      const half = Math.min(areaOf(boundingClientRect), window.innerWidth * window.innerHeight) / 2
      if (!isIntersecting || areaOf(intersectionRect) < half) {
        inSight.delete(target)
      } else if (!inSight.has(target)) {
        inSight.add(target)
        watched.get(target)?.()
      }
    }
  },
  {threshold: [0, 0.1, 0.2, 0.3, 0.4, 0.5, 0.6, 0.7, 0.8, 0.9, 1]},
)

export const tracker: Tracker = {
  watch(view, onSeen) {
    const element = view as unknown as Element
    watched.set(element, onSeen)
    observer.observe(element)
    return () => {
      watched.delete(element)
      observer.unobserve(element)
    }
  },
}
