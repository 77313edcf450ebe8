/*
 * Picks a line's image for LinePicture: the SKU's own, or the item's main image if that is missing
 * or an empty string.
 */
import type {CalculatedLine} from '@/api/trade/checkout'
import {LinePicture} from '@/components/order/line/picture'
import type {PictureTag} from '@/utils/product'

interface Props {
  line: CalculatedLine
  size: number
  tag: PictureTag | undefined
}

export function Picture({line: {shopSku}, size, tag}: Props) {
  const {mainImage, validMedicalInsuranceItem} = shopSku?.shopItem ?? {}
  return <LinePicture src={shopSku?.image || mainImage} size={size} isInsured={validMedicalInsuranceItem} tag={tag} />
}
