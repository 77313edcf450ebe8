/*
 * Draws goods in one bordered box, a row for each line: the picture, the name above its codes, and
 * at the end the price and quantity. It keeps no state and takes the lines as `linesOf` has shaped
 * them, so parcels, orders and after-sales look alike here.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {Money} from '@/components/common/money'
import {ProductImage} from '@/components/common/product-image'
import {Text} from '@/kit/text'
import {createStyle} from '@/utils/style'
import type {GoodsLine} from './lines'

interface Props {
  lines: GoodsLine[]
  /**
   * Called for each line at every render; what it returns stands below the quantity. Without it,
   * that column ends with the quantity.
   */
  renderAction?: (line: GoodsLine) => ReactNode
}

export const GoodsLines = ({lines, renderAction}: Props) => (
  <View style={styles.goods}>
    {lines.map((line, index) => (
      <View key={line.id} style={[styles.line, index > 0 && styles.nextLine]}>
        <ProductImage src={line.image} size={48} style={styles.picture} />
        <View style={styles.words}>
          <Text numberOfLines={3} style={styles.name}>
            {line.name}
          </Text>
          {line.codes.map((code) => (
            <Text key={code} style={styles.code}>
              {code}
            </Text>
          ))}
        </View>
        <View style={styles.amounts}>
          <Money amount={line.price} />
          <Text style={styles.code}>x{line.quantity}</Text>
          {renderAction?.(line)}
        </View>
      </View>
    ))}
  </View>
)

/**
 * Every row but the first gets a line on top, so the first doesn't double the border of the box.
 */
const styles = createStyle({
  goods: {borderWidth: 1, borderColor: '$colorBorder', borderRadius: '$radius_common'},
  line: {flexDirection: 'row', gap: 8, padding: 12},
  nextLine: {borderTopWidth: 1, borderTopColor: '$colorBorder'},
  picture: {borderRadius: '$radius_sm'},
  words: {flex: 1, gap: 4},
  name: {fontSize: 13, lineHeight: 18, color: '$colorText'},
  code: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary', fontVariant: ['tabular-nums']},
  amounts: {alignItems: 'flex-end', gap: 4},
})
