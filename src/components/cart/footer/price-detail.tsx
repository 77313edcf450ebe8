/*
 * Lists in a bottom sheet how the total comes about: the price of the goods, the discounts of the
 * shop and the platform, and what remains. It shows the amounts as they are given and calculates
 * nothing but the sign of the discounts.
 */
import {View} from 'react-native'
import type {CartTotal} from '@/api/trade/cart'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {InfoRow} from '@/components/common/info-row'
import {Money} from '@/components/common/money'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  visible: boolean
  onClose: () => void
  /**
   * May be an empty object, which the footer passes while there is no total. Discounts are
   * expected as positive numbers: 15.45 is shown as a deduction of 15.45.
   */
  total: CartTotal
}

export const PriceDetail = ({total, ...props}: Props) => (
  <BottomSheet {...props} title={t('trade.cart.priceDetailModal.title')} style={styles.detail}>
    <Text style={styles.tip}>{t('trade.cart.priceDetailModal.tip')}</Text>
    <View style={styles.details}>
      <InfoRow
        label={t('trade.cart.priceDetailModal.originalPriceLabel')}
        value={<Money amount={total.excludeSkuTotalAmt} color={themes.$colorText} />}
      />
      <InfoRow
        label={t('trade.cart.priceDetailModal.shopDiscountLabel')}
        value={<Money amount={-(total.shopDiscountAmt ?? 0)} />}
      />
      <InfoRow
        label={t('trade.cart.priceDetailModal.platformDiscountLabel')}
        value={<Money amount={-(total.platformDiscountAmt ?? 0)} />}
      />
      <InfoRow label={t('trade.cart.priceDetailModal.totalPriceLabel')} value={<Money amount={total.totalAmt} />} />
    </View>
  </BottomSheet>
)
