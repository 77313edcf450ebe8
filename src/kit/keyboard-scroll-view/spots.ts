import {createContext, createRef} from 'react'
import type {RefObject} from 'react'
import type {ScrollViewInstance, ViewInstance} from 'react-native'

/** Leaves the heading above in sight. */
const SPACE_ABOVE = 36

type Scroller = RefObject<ScrollViewInstance | null>

/** The scroll view around a component. Sheets and dialogs have none. */
export const ScrollerContext = createContext<Scroller>(createRef())

/** The places where people fill something in. The page scrolls there when it says what is missing. */
export class Spots<Name> {
  private names = new Map<ViewInstance, Name | undefined>()

  /** A form passes the scroll view around it. A page that contains the scroll view gives it `scroller` as its ref. */
  constructor(readonly scroller: Scroller = createRef()) {}

  /** The ref for a view of this name. Several views can have the same name. */
  at = (name: Name | undefined) => (view: ViewInstance | null) => {
    if (!view) return
    this.names.set(view, name)
    return () => void this.names.delete(view)
  }

  /** Scrolls to the uppermost view of this name. */
  show(name: Name) {
    const frame = this.scroller.current?.getNativeScrollRef()
    const views = [...this.names.keys()].filter((view) => this.names.get(view) === name)
    if (!frame || !views.length) return
    const top = Math.min(...views.map((view) => view.getBoundingClientRect().top))
    const y = frame.scrollTop + top - frame.getBoundingClientRect().top - SPACE_ABOVE
    this.scroller.current?.scrollTo({y: Math.max(y, 0)})
  }
}
