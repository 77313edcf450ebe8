import {createContext, use} from 'react'
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import {Spots} from '@/kit/keyboard-scroll-view/spots'
import type {MessageId} from '@/locales/zh-cn'
import {createStyle} from '@/utils/style'

// Rows can be pressed a little beyond their edges. On Android that works only within their parent.
const styles = createStyle({spot: {padding: 12, margin: -12, pointerEvents: 'box-none'}})

/** The places where the buyer fills in what a message asks for. */
export const createSpots = () => new Spots<MessageId>()
export const SpotsContext = createContext(createSpots())

/** `message` is what the buyer is told if they order without filling this in. */
export const Spot = ({message, children}: PropsWithChildren<{message: MessageId | undefined}>) => (
  <View collapsable={false} style={styles.spot} ref={use(SpotsContext).at(message)}>
    {children}
  </View>
)
