import {createContext, createRef} from 'react'
import type {ScrollViewInstance, ViewInstance} from 'react-native'
import {deviceHeight} from '@/constants/settings'

interface Watcher {
  onScroll(): void
  /** Called when something has changed its size, so that any view may have moved. */
  onShift(): void
}

/** The part of a `Scroller`'s content that is on the screen. A change redraws nothing, but calls the watchers. */
export class Sight {
  top = 0
  height = deviceHeight
  readonly scroller = createRef<ScrollViewInstance>()
  private content: ViewInstance | null = null
  private watchers = new Set<Watcher>()

  get bottom() {
    return this.top + this.height
  }

  /**
   * How far above and below the screen rows are drawn in advance. Once the page has been scrolled, it needs more of
   * them.
   */
  get reach() {
    return this.height * (this.top > 0 ? 2 : 1)
  }

  /** How far before its end a list requests its next page, so that the rows are there in time. */
  get foresight() {
    return this.height * (this.top > 0 ? 3 : 2)
  }

  setContent = (content: ViewInstance | null) => void (this.content = content)

  watch(watcher: Watcher) {
    this.watchers.add(watcher)
    return () => void this.watchers.delete(watcher)
  }

  scrollTo(top: number) {
    this.top = top
    for (const watcher of this.watchers) watcher.onScroll()
  }

  /**
   * Scrolls without an animation, so that the content on the screen stays in place when something above it changes its
   * height.
   */
  scrollBy(distance: number) {
    this.scroller.current?.scrollTo({y: this.top + distance, animated: false})
  }

  shift(height = this.height) {
    this.height = height
    for (const watcher of this.watchers) watcher.onShift()
  }

  /**
   * Tells how far below the top of the content a view begins. On a covered page it tells nothing, because the browser
   * gives every view there a size of 0.
   */
  locate(view: ViewInstance | null, tell: (top: number) => void) {
    if (this.content) view?.measureLayout(this.content, (_left, top, width) => width > 0 && tell(top))
  }
}

export const SightContext = createContext<Sight | null>(null)
