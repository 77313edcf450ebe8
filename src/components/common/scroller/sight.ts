import {createContext} from 'react'
import type {ScrollView, View} from 'react-native'
import {deviceHeight} from '@/constants/settings'

interface Watcher {
  /** The page has scrolled. This comes many times a second. */
  onScroll(): void
  /** Something has changed its size, so anything may stand elsewhere. */
  onShift(): void
}

/** The stretch of a `Scroller`'s content that is on the screen. It changes without redrawing anything. */
export class Sight {
  top = 0
  height = deviceHeight
  scroller: ScrollView | null = null
  private content: View | null = null
  private watchers = new Set<Watcher>()

  get bottom() {
    return this.top + this.height
  }

  /** So far above and below the screen things are drawn, to be there before they are seen. A page that moves needs more. */
  get reach() {
    return this.height * (this.top > 0 ? 2 : 1)
  }

  /** So far ahead a list asks for its next page, to have it when its rows come within reach. */
  get foresight() {
    return this.height * (this.top > 0 ? 3 : 2)
  }

  setScroller = (scroller: ScrollView | null) => void (this.scroller = scroller)
  setContent = (content: View | null) => void (this.content = content)

  watch(watcher: Watcher) {
    this.watchers.add(watcher)
    return () => void this.watchers.delete(watcher)
  }

  scrollTo(top: number) {
    this.top = top
    for (const watcher of this.watchers) watcher.onScroll()
  }

  /** At once, so that what is on the screen stays where it is while something above it changes its height. */
  scrollBy(distance: number) {
    this.scroller?.scrollTo({y: this.top + distance, animated: false})
  }

  shift(height = this.height) {
    this.height = height
    for (const watcher of this.watchers) watcher.onShift()
  }

  /** Tells how far down the content a view stands. Not on a covered page: there the browser gives everything no size. */
  locate(view: View | null, tell: (top: number) => void) {
    if (this.content) view?.measureLayout(this.content, (_left, top, width) => width > 0 && tell(top))
  }
}

export const SightContext = createContext<Sight | null>(null)
