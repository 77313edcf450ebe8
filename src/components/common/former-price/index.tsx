import type {StyleProp, TextStyle} from 'react-native'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {needsPrescription} from '@/utils/medicine'
import {formatPrice, isReduced} from '@/utils/price'
import {styles} from './style'

type Amount = number | string | null | undefined

interface Props {
  former: Amount
  /** Today's price. */
  price: Amount
  /** Nothing shows for a prescription medicine, because its price may not be advertised as lowered. */
  medicineType?: string | null | undefined
  style?: StyleProp<TextStyle>
}

/** A former price, crossed out. Nothing shows unless it was higher than today's. */
export function FormerPrice({former, price, medicineType, style}: Props) {
  if (!isReduced(price, former) || needsPrescription(medicineType)) return null
  const amount = formatPrice({price: former})
  return (
    // Screen readers don't tell that a text is crossed out. Browsers heed the name of a text only if it has a role.
    <Text role="img" aria-label={t('common.formerPrice', {amount})} style={[styles.former, style]}>
      {amount}
    </Text>
  )
}
