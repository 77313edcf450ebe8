import type {RenderedLine} from '@/api/trade/checkout'
import {LinePicture} from '@/components/order/line/picture'
import type {PictureTag} from './tags'

interface Props {
  line: RenderedLine
  size: number
  /** In the lower corner. */
  tag: PictureTag | null
}

/** A line's picture with its marks. */
export function Picture({line: {shopSku}, size, tag}: Props) {
  const {mainImage, validMedicalInsuranceItem} = shopSku?.shopItem ?? {}
  return <LinePicture src={shopSku?.image || mainImage} size={size} isInsured={validMedicalInsuranceItem} tag={tag} />
}
