import {createContext, use} from 'react'
import type {PropsWithChildren, ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import type {ButtonProps} from '@/kit/button'
import {SendButton} from '@/kit/sending/send-button'
import {TextOrElement} from '@/kit/text/text-or-element'
import {Bar} from '@/platform/bars'
import {styles} from './style'
import {useKeyboardOverlap} from './use-keyboard-overlap'

type Props = PropsWithChildren<{
  /** Shows at the left, such as a total or "select all". The buttons are then only as wide as their texts. */
  summary?: ReactNode
  above?: ReactNode
  style?: StyleProp<ViewStyle>
}>

const HasSummary = createContext(false)

/**
 * The bar at the bottom of a page. Put it last in `PageContainer`, after the scrolling body. It covers nothing, and
 * rises with the keyboard.
 */
export function BottomBar({summary, above, style, children}: Props) {
  const inset = use(SafeAreaInsetsContext)?.bottom ?? 0
  const [frame, overlap] = useKeyboardOverlap()
  return (
    <Bar ref={frame} testID="bottom-bar" style={[styles.bar, style, {paddingBottom: overlap}]}>
      {!!above && (
        <View style={styles.above}>
          <TextOrElement content={above} style={styles.aboveText} />
        </View>
      )}
      <View style={styles.row}>
        {!!summary && (
          <View style={styles.summary}>
            <TextOrElement content={summary} style={styles.summaryText} />
          </View>
        )}
        <HasSummary value={!!summary}>{children}</HasSummary>
      </View>
      {/* The page already keeps clear of the phone's navigation bar. This only paints the area behind it white. */}
      <View style={[styles.strip, {height: inset, bottom: -inset}]} />
    </Bar>
  )
}

/**
 * A button of the `BottomBar`. The main one comes last. The others are "secondary", or "default" if they cancel, refuse
 * or delete something. While a button is `loading`, neither the button nor the page's sections can be pressed.
 */
export const BarButton = ({style, ...props}: ButtonProps) => (
  <SendButton {...props} style={[styles.button, use(HasSummary) ? styles.ownWidth : styles.sharedWidth, style]} />
)
