import {View} from 'react-native'
import type {ColorValue, StyleProp, ViewStyle} from 'react-native'
import {FormatFee} from '@/components/common/format-fee'
import {FormerPrice} from '@/components/common/former-price'
import {MemberPrice} from '@/components/common/member-price'
import {needsPrescription} from '@/utils/medicine'
import {getLowPrice, getMemberPrice, hasMemberPrice} from '@/utils/price'
import type {PricedItem} from '@/utils/price'
import {styles} from './style'

interface Props {
  item: PricedItem & {originalPrc?: number | null; highPrc?: number | null; medicineType?: string | null}
  showLowPrice?: boolean
  /** Crossed out, where the item costs less now. */
  showHighPrice?: boolean
  lowPriceColor?: ColorValue | undefined
  /** Takes the item for a prescription medicine, whose old price may not be shown. */
  rxFlag?: boolean | undefined
  wrapStyle?: StyleProp<ViewStyle>
}

/** From here on a price is wider than a small card, unless it is drawn smaller. */
const FIVE_DIGITS = 10_000
const SMALLER = {size: 14, sideSize: 10}

/** What an item costs, on its card. */
export function Price({item, showLowPrice = true, showHighPrice = true, lowPriceColor, rxFlag, wrapStyle}: Props) {
  const price = getLowPrice(item)
  if (hasMemberPrice(item)) {
    const memberPrice = getMemberPrice(item)
    const size = memberPrice < FIVE_DIGITS ? 'sm' : 'xs'
    return <MemberPrice {...{size, memberPrice}} normalPrice={price} containerStyle={styles.member} />
  }
  const former = item.originalPrc || item.salePrc || item.highPrc
  return (
    <View style={[styles.box, wrapStyle]}>
      {showLowPrice && <FormatFee fee={price} {...(price >= FIVE_DIGITS && SMALLER)} color={lowPriceColor} />}
      {showHighPrice && !rxFlag && !needsPrescription(item.medicineType) && <FormerPrice {...{former, price}} />}
    </View>
  )
}
