/*
 * Draws a line's product image in a square of `size`, with an insurance mark if the item carries
 * the flag and a coloured one-line tag if the caller passes one.
 */
import {View} from 'react-native'
import type {RenderedLine} from '@/api/trade/checkout'
import {EBaoTag} from '@/components/common/ebao-tag'
import {ProductImage} from '@/components/common/product-image'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'
import type {PictureTag} from './tags'

interface Props {
  line: RenderedLine
  size: number
  /** In the lower corner. */
  tag: PictureTag | null
}

/** A line's picture with its marks. */
export function Picture({line: {shopSku}, size, tag}: Props) {
  // The SKU's own image comes before the item's main image. `||` also skips an empty string, which
  // `??` would keep.
  const {mainImage, validMedicalInsuranceItem: isInsured} = shopSku?.shopItem ?? {}
  return (
    <View style={[styles.picture, {width: size, height: size}]}>
      <ProductImage src={shopSku?.image || mainImage || ''} size={size} />
      {isInsured && <EBaoTag styles={styles.insured} />}
      {tag && (
        <Text numberOfLines={1} style={[styles.corner, {backgroundColor: tag.colour}]}>
          {t(tag.text)}
        </Text>
      )}
    </View>
  )
}
