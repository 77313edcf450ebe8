/*
 * Draws the square picture of a product, with an insurance tag in the top right corner and a
 * promotion or reward tag in the bottom right one, if they apply.
 */
import {View} from 'react-native'
import {InsuranceTag} from '@/components/common/insurance-tag'
import {ProductImage} from '@/components/common/product-image'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import type {PictureTag} from '@/utils/product'
import {styles} from './style'

interface Props {
  src: string | null | undefined
  /**
   * The side of the square, for both the frame and the image.
   */
  size: number
  /** The medical insurance pays for the product. */
  isInsured?: boolean | null | undefined
  tag?: PictureTag | null | undefined
}

/**
 * The frame cuts off what overflows, so the image and the tags follow its rounded corners.
 */
export const LinePicture = ({src, size, isInsured, tag}: Props) => (
  <View style={[styles.picture, {width: size, height: size}]}>
    <ProductImage src={src ?? ''} size={size} />
    {isInsured && <InsuranceTag styles={styles.insured} />}
    {tag && (
      <Text numberOfLines={1} style={[styles.corner, {backgroundColor: tag.colour}]}>
        {t(tag.text)}
      </Text>
    )}
  </View>
)
