/*
 * Provides the cards of a page and the scrolling page around them. `Section` builds its heading
 * once, and puts it into a touchable with an arrow or into a plain view, depending on
 * `onTitlePress`. `Sections` is a scroll view that fills the page and leaves a margin at its end.
 */
import type {PropsWithChildren, ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {Touchable} from '@/components/common/touchable'
import {KeyboardScrollView} from '@/kit/keyboard-scroll-view'
import type {KeyboardScrollViewProps} from '@/kit/keyboard-scroll-view'
import {HeldView} from '@/kit/sending'
import {TextOrElement} from '@/kit/text/text-or-element'
import {useBarsLast} from '@/platform/bars'
import {Arrow} from './arrow'
import {styles} from './style'

type Props = PropsWithChildren<{
  title?: ReactNode
  /**
   * Shows only when there is a title. The number 0 counts as content here, whereas a `title` of 0
   * hides the whole heading.
   */
  extra?: ReactNode
  onTitlePress?: () => void
  /** Removes the padding, for content with margins of its own, such as forms and lists. */
  flush?: boolean
  style?: StyleProp<ViewStyle>
  testID?: string
}>

/** The white card that pages are made of. It keeps the page's margins, and has gaps of 12 between its children. */
export function Section({title, extra, onTitlePress, flush, style, testID, children}: Props) {
  const heading = (
    <>
      <View style={styles.titleBox}>
        <TextOrElement content={title} role="heading" numberOfLines={2} style={styles.title} />
      </View>
      {(!!extra || extra === 0) && <TextOrElement content={extra} numberOfLines={1} style={styles.extra} />}
    </>
  )
  // A `flush` card has no padding, so its heading brings its own: 12 around it, but 6 below. The
  // card also clips its children, so that they don't cover the round corners.
  return (
    <HeldView testID={testID} style={[styles.card, flush ? styles.flush : styles.padded, style]}>
      {!!title && (
        <View style={flush && styles.flushHead}>
          {onTitlePress ? (
            <Touchable style={[styles.head, styles.reach]} onPress={() => onTitlePress()}>
              {heading}
              <Arrow />
            </Touchable>
          ) : (
            <View style={styles.head}>{heading}</View>
          )}
        </View>
      )}
      {children}
    </HeldView>
  )
}

/**
 * The caller's style comes last, so it can replace the growth and the bottom padding.
 */
export function Sections({contentContainerStyle, ...props}: KeyboardScrollViewProps) {
  useBarsLast()
  return <KeyboardScrollView {...props} contentContainerStyle={[styles.body, contentContainerStyle]} />
}
