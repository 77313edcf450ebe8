import {View} from 'react-native'
import type {ColorValue, StyleProp, ViewStyle} from 'react-native'
import {FormerPrice} from '@/components/common/former-price'
import {MemberPrice} from '@/components/common/member-price'
import {Money} from '@/components/common/money'
import {getLowPrice, getMemberPrice, hasMemberPrice} from '@/utils/price'
import type {PricedItem} from '@/utils/price'
import {styles} from './style'

interface Props {
  item: PricedItem & {originalPrc?: number | null; highPrc?: number | null; medicineType?: string | null}
  showLowPrice?: boolean
  /** Shows the old price crossed out, if it was higher. */
  showHighPrice?: boolean
  lowPriceColor?: ColorValue | undefined
  /** The old price of a prescription medicine must not be shown. */
  isPrescription?: boolean | undefined
  wrapStyle?: StyleProp<ViewStyle>
}

/** From this amount on, a price needs a smaller font to fit on a small card. */
const FIVE_DIGITS = 10_000
const SMALLER = {size: 14, sideSize: 10}

export function Price({
  item,
  showLowPrice = true,
  showHighPrice = true,
  lowPriceColor,
  isPrescription,
  wrapStyle,
}: Props) {
  const price = getLowPrice(item)
  if (hasMemberPrice(item)) {
    const memberPrice = getMemberPrice(item)
    const size = memberPrice < FIVE_DIGITS ? 'sm' : 'xs'
    return <MemberPrice {...{size, memberPrice}} normalPrice={price} containerStyle={styles.member} />
  }
  const former = item.originalPrc || item.salePrc || item.highPrc
  return (
    <View style={[styles.box, wrapStyle]}>
      {showLowPrice && <Money amount={price} {...((price ?? 0) >= FIVE_DIGITS && SMALLER)} color={lowPriceColor} />}
      {showHighPrice && !isPrescription && <FormerPrice {...{former, price}} medicineType={item.medicineType} />}
    </View>
  )
}
