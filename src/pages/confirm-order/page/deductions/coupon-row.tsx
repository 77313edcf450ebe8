/*
 * Shows one discount line for a coupon and connects it with the sheet where the buyer picks
 * another. The discount and the two lists come from the backend's last answer, while the ticks
 * come from the buyer's draft in the slot, so a choice can be visible before its answer has
 * arrived. A choice goes back through `chooseCoupon` with the shop's id, or without one for the
 * platform, and the next answer then changes the amount here.
 */
import type {CalculatedOrder} from '@/api/trade/checkout'
import {InfoRow} from '@/components/common/info-row'
import {laterSheet} from '@/components/common/later-sheet'
import {useSheet} from '@/hooks/use-sheet'
import {t} from '@/services/intl'
import {asTicked} from '../calculation/coupon-change'
import {useCheckout} from '../context'
import {deduction} from '../amounts'
import {useSlot} from '../slot'

/**
 * The dynamic import keeps the sheet's code out of this module.
 */
const CouponSheet = laterSheet(() => import('./coupon-sheet'))

/**
 * The discount by a shop's coupon, or by the platform's coupon if `order` is missing. A press opens the list of
 * coupons.
 */
export function CouponRow({order}: {order?: CalculatedOrder}) {
  const {visible, contract, chooseCoupon, useNewCoupon} = useCheckout()
  const {selectedCoupons} = useSlot()
  const {key, open, ...sheet} = useSheet()
  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // each render.
  if (!visible.couponInfoIsVisible) return null
  const [label, discount, available, unavailable] = order
    ? ([
        'trade.preorder.table.shopCouponLabel',
        order.shopCouponDiscountAmt,
        order.availableShopCouponList,
        order.disableShopCouponList,
      ] as const)
    : ([
        'trade.preorder.table.platformCouponLabel',
        contract.platformCouponDiscountAmt,
        contract.availablePlatformCouponList,
        contract.disablePlatformCouponList,
      ] as const)
  return (
    <>
      <InfoRow label={t(label)} value={deduction(discount)} onPress={open} />
      {key > 0 && (
        <CouponSheet
          key={key}
          {...sheet}
          available={asTicked(available ?? [], selectedCoupons, order?.shop?.id)}
          unavailable={unavailable ?? []}
          onChoose={(choice) => chooseCoupon(choice, order?.shop?.id)}
          onExchanged={useNewCoupon}
        />
      )}
    </>
  )
}
