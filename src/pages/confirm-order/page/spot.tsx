import {createContext, use} from 'react'
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import type {ScrollViewInstance, ViewInstance} from 'react-native'
import type {MessageId} from '@/locales/zh-cn'
import {createStyle} from '@/utils/style'

/** Leaves the heading above in sight. */
const SPACE_ABOVE = 36

// Rows can be pressed a little beyond their edges. On Android that works only within their parent.
const styles = createStyle({spot: {padding: 12, margin: -12, pointerEvents: 'box-none'}})

/** The places where the buyer fills in what a message asks for. The page moves there when it shows the message. */
export class Spots {
  scroller: {current: ScrollViewInstance | null} = {current: null}
  messages = new Map<ViewInstance, MessageId | undefined>()

  show(message: MessageId) {
    const frame = this.scroller.current?.getNativeScrollRef()
    const views = [...this.messages.keys()].filter((view) => this.messages.get(view) === message)
    if (!frame || !views.length) return
    const top = Math.min(...views.map((view) => view.getBoundingClientRect().top))
    const y = frame.scrollTop + top - frame.getBoundingClientRect().top - SPACE_ABOVE
    this.scroller.current?.scrollTo({y: Math.max(y, 0)})
  }
}

export const SpotsContext = createContext(new Spots())

/** `message` is what the buyer is told if they order without filling this in. */
export function Spot({message, children}: PropsWithChildren<{message: MessageId | undefined}>) {
  const {messages} = use(SpotsContext)
  return (
    <View
      collapsable={false}
      style={styles.spot}
      ref={(view) => {
        if (!view) return
        messages.set(view, message)
        return () => void messages.delete(view)
      }}
    >
      {children}
    </View>
  )
}
