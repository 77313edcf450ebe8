import {View} from 'react-native'
import type {StyleProp, TextStyle} from 'react-native'
import {Text} from '@/kit/text'
import {createStyle} from '@/utils/style'

interface Props {
  name: string | null | undefined
  fact?: string | null | undefined
  style: StyleProp<TextStyle>
}

/** The name of the person or thing that a card is about. A long name is cut, but never the fact beside it. */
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
