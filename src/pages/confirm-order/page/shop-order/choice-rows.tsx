/*
 * Stacks the rows of one shop's order that hold its presale stages, discount, coupons, invoice,
 * tax, delivery and note. Amounts come from the order, while the flags that show or hide rows come
 * from the checkout context.
 */
import type {CalculatedOrder} from '@/api/trade/checkout'
import {InfoRow} from '@/components/common/info-row'
import {t} from '@/services/intl'
import {useCheckout} from '../context'
import {amount, deduction} from '../amounts'
import {CouponRow} from '../deductions/coupon-row'
import {DeliveryTimeRow} from '../delivery/delivery-time-row'
import {RidersRow} from '../delivery/riders-row'
import {hasTime, isByRider} from '../calculation/methods'
import {InvoiceRow} from './invoice-row'
import {NoteRow} from './note-row'
import {depositPresaleOf, PresaleStages} from './presale'

export function ChoiceRows({order}: {order: CalculatedOrder}) {
  const checkout = useCheckout()
  const {visible, params, method} = checkout
  // A discount of 0 hides its row. The tax row stays in a cross-border checkout, and says that tax
  // is included when the amount is 0 or missing.
  const {shop, shopDiscountAmt, taxAmt} = order
  const shopId = shop?.id ?? 0
  const presale = depositPresaleOf(order)
  // Guards both delivery rows, so a time can't show without the riders row above it.
  const hasRiders = isByRider(order, method, params)
  return (
    <>
      {presale && <PresaleStages presale={presale} />}
      {!!shopDiscountAmt && (
        <InfoRow label={t('trade.preorder.table.shopDiscountLabel')} value={deduction(shopDiscountAmt)} />
      )}
      {visible.shopActivityFeeIsVisible && !params.isPointsMall && <CouponRow order={order} />}
      {visible.invoiceIsEnable && <InvoiceRow shopId={shopId} />}
      {params.isCbe && (
        <InfoRow
          label={t('trade.preorder.table.shopTaxFeeLabel')}
          value={taxAmt ? amount(taxAmt) : t('trade.order.taxIncluded')}
        />
      )}
      {hasRiders && <RidersRow order={order} />}
      {hasRiders && hasTime(order, checkout, params) && <DeliveryTimeRow order={order} />}
      {visible.buyerNoteIsVisible && <NoteRow shopId={shopId} />}
    </>
  )
}
