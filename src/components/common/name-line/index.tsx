import {View} from 'react-native'
import type {StyleProp, TextStyle} from 'react-native'
import {Text} from '@/kit/text'
import {createStyle} from '@/utils/style'

interface Props {
  name: string | null | undefined
  /** Beside the name: a phone number, an age. */
  fact?: string | null | undefined
  style: StyleProp<TextStyle>
}

/** Whom or what a card is about. A name that is too long is cut, the fact beside it never. */
export const NameLine = ({name, fact, style}: Props) => (
  <View style={styles.line}>
    <Text numberOfLines={3} style={[style, styles.name]}>
      {name}
    </Text>
    {!!fact && <Text style={[style, styles.fact]}>{fact}</Text>}
  </View>
)

const styles = createStyle({
  line: {flexShrink: 1, flexDirection: 'row', alignItems: 'flex-start', gap: 12},
  name: {flexShrink: 1, minWidth: 0},
  fact: {flexShrink: 0},
})
