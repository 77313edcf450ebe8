/*
 * Measures all watched views at a fixed interval and calls a view's function when enough of it has
 * come into sight. One timer serves all views, and runs only while there are any.
 */
import {Dimensions} from 'react-native'
import type {ViewInstance} from 'react-native'
import type {Tracker} from './types'

export type {Tracker}

// React Native's own IntersectionObserver isn't enabled yet. Once it is, phones can use the browser's variant of this
// file.
const CHECK_MS = 500

const watched = new Map<ViewInstance, () => void>()
/**
 * Outlives a registration, so that a view registered again while in sight stays silent.
 */
const inSight = new WeakSet<ViewInstance>()
let timer: ReturnType<typeof setInterval> | undefined

function check() {
  const screen = Dimensions.get('window')
  for (const [view, onSeen] of watched) {
    view.measureInWindow((x, y, width, height) => {
      // Negative when the view is wholly outside. Both sides are tested below, as two negative
      // ones would multiply to a positive area.
      const shownWidth = Math.min(x + width, screen.width) - Math.max(x, 0)
      const shownHeight = Math.min(y + height, screen.height) - Math.max(y, 0)
      const half = Math.min(width * height, screen.width * screen.height) / 2
      if (shownWidth <= 0 || shownHeight <= 0 || shownWidth * shownHeight < half) {
        inSight.delete(view)
      } else if (!inSight.has(view) && watched.get(view) === onSeen) {
        inSight.add(view)
        onSeen()
      }
    })
  }
}

export const tracker: Tracker = {
  watch(view, onSeen) {
    watched.set(view, onSeen)
    timer ??= setInterval(check, CHECK_MS)
    return () => {
      // The view may have been registered again meanwhile, and that newer registration must stay.
      if (watched.get(view) === onSeen) watched.delete(view)
      if (watched.size) return
      clearInterval(timer)
      timer = undefined
    }
  },
}
