/*
 * Shows coupons in a bottom sheet and passes each item two callbacks: `keep` for the sheet's own
 * list, and `onReceived` for the cart.
 */
import {View} from 'react-native'
import type {MemberCoupon} from '@/api/coupon'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {CouponItem} from '@/components/coupon/coupon-item'
import {useReceived} from '@/components/coupon/received'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  visible: boolean
  onClose: () => void
  /** This must stay the same array until the cart is loaded again. */
  coupons: MemberCoupon[]
  onReceived?: () => unknown
}

export function CouponSheet({visible, onClose, coupons, onReceived}: Props) {
  // The rows are drawn from the hook's list, not from `coupons`, so what `keep` does there can
  // show without a new prop.
  const [shown, keep] = useReceived(coupons)
  return (
    <BottomSheet
      visible={visible}
      title={t('trade.cart.couponModal.title')}
      bodyStyle={styles.couponSheet}
      onClose={onClose}
    >
      <View style={styles.coupons}>
        {shown.map((coupon) => (
          <CouponItem key={coupon.coupon?.id} data={coupon} isOffer onReceived={keep} onReceivedInCart={onReceived} />
        ))}
      </View>
    </BottomSheet>
  )
}
