/*
 * Shows a text cut to three lines, with a toggle to open and close it if there is more. A hidden
 * copy below the same parent measures the text and sets `isLong`, which decides whether the toggle
 * exists, while `isOpen` decides how much is visible.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'

/**
 * The limit for a long text is calculated from this height, so `lineHeight` of the text has to use
 * the same constant.
 */
const LINE = 22
const LINES = 3

/**
 * `measure` is taken out of the flow, so the copy adds no height. Its left and right edges give it
 * the width of the visible text, without which its lines would break elsewhere.
 */
const styles = createStyle({
  text: {fontSize: 14, lineHeight: LINE, color: '$colorTextSecondary'},
  measure: {position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none'},
  toggle: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, padding: 12, margin: -12},
  toggleText: {fontSize: 13, lineHeight: 20, color: '$colorTextSecondary'},
})

export function Introduction({text}: {text: string}) {
  const [isOpen, setOpen] = useState(false)
  const [isLong, setLong] = useState(false)
  // Half a line of tolerance keeps rounding from mattering: the limit is 77, between 66 for three
  // lines and 88 for four. A layout without width says nothing about the lines and leaves `isLong`
  // as it was.
  return (
    <>
      <View>
        <Text numberOfLines={isOpen ? undefined : LINES} style={styles.text}>
          {text}
        </Text>
        {/* A text that is cut off doesn't tell its full height. This hidden copy may be one line longer, and so shows whether something is cut off. */}
        <View
          aria-hidden
          testID="introduction-measure"
          style={styles.measure}
          onLayout={({nativeEvent: {layout}}) => layout.width > 0 && setLong(layout.height > (LINES + 0.5) * LINE)}
        >
          <Text numberOfLines={LINES + 1} style={styles.text}>
            {text}
          </Text>
        </View>
      </View>
      {isLong && (
        <Touchable style={styles.toggle} onPress={() => setOpen(!isOpen)}>
          <Text style={styles.toggleText}>{t(isOpen ? 'shop.info.less' : 'shop.info.more')}</Text>
          <Icon type={isOpen ? 'up' : 'down'} size={14} color={themes.$colorIconBase} />
        </Touchable>
      )}
    </>
  )
}
