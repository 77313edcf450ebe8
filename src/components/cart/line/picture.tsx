/*
 * Draws a cart line's picture as a pressable card and lays marks over it. The line's data decides
 * which marks appear: prescription, insurance, the operator's corner picture, a promotion tag and
 * a live badge. `isValid` and `showLiving` come from the caller and can only take marks away.
 */
import {View} from 'react-native'
import type {CartLine} from '@/api/trade/cart'
import {InsuranceTag} from '@/components/common/insurance-tag'
import {PrescriptionBand} from '@/components/common/prescription-band'
import {ProductImage} from '@/components/common/product-image'
import {Touchable} from '@/components/common/touchable'
import {cardToPress} from '@/components/common/touchable/card'
import {LiveBadge} from '@/components/product/card-parts/live-badge'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {isInsured, needsPrescription} from '@/utils/medicine'
import {offeredPicture} from '@/utils/picture-url'
import {getCornerPicture} from '@/utils/product'
import {getCartProductPromoTag} from './labels'
import {styles} from './style'

interface Props {
  line: CartLine
  isValid: boolean
  showLiving: boolean
  onPress: () => void
}

/** Screen readers skip the picture, because the name beside it is the same link. */
export function Picture({line, isValid, showLiving, onPress}: Props) {
  const {item, sku, dlItemVO} = line
  const isPrescription = needsPrescription(item?.medicineType)
  const customMark = getCornerPicture(item?.itemFootMarkType, item?.itemFootMark)
  // An invalid line gets no promotion tag, even if its data would give one.
  const tag = isValid && getCartProductPromoTag(line)
  // Holds the status object itself, not a boolean, since the badge needs it. When set, it also
  // lifts the promotion tag by 16, the tag's own height, so that the two don't share the bottom
  // edge.
  const live = showLiving && item?.shopItemLiveStatusTO?.living && item.shopItemLiveStatusTO
  return (
    <Touchable {...cardToPress} style={styles.picture} onPress={onPress}>
      <ProductImage src={offeredPicture(sku?.image || item?.mainImage, item?.medicineType)} style={styles.picture} />
      {isPrescription && <PrescriptionBand styles={styles.prescription} />}
      {isInsured({...item, dlItemVO}) && <InsuranceTag styles={styles.insured} />}
      {!!customMark && <ProductImage src={customMark} defaultSource={null} style={styles.customMark} />}
      {tag && (
        <View style={[styles.corner, {backgroundColor: tag.colour}, !!live && styles.aboveBadge]}>
          <Text style={styles.cornerText}>{t(tag.text)}</Text>
        </View>
      )}
      {live && <LiveBadge status={live} style={styles.live} />}
    </Touchable>
  )
}
