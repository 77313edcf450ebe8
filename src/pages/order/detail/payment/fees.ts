import type {TradeOrder} from '@/api/trade/order'
import {TRADE_TYPE} from '@/constants/order'
import type {MessageId} from '@/locales/zh-cn'
import {isVirtualOrder} from '@/utils/product'

export interface Fee {
  label: MessageId
  /** In yuan. */
  amount: number
  isDeduction?: boolean
}

type Row = [label: MessageId, amount: TradeOrder['paidAmt']]

const feesFrom = (rows: Row[], isDeduction = false): Fee[] =>
  rows.flatMap(([label, amount]) => (amount ? {label, amount, isDeduction} : []))

/** Virtual goods show a freight only if there is one. All other orders show it even if it is 0. */
const freight = ({shippingAmt, bizCode}: TradeOrder, label: MessageId): Fee[] =>
  shippingAmt || !isVirtualOrder(bizCode) ? [{label, amount: shippingAmt ?? 0}] : []

const discounts = (order: TradeOrder): Row[] => [
  ['trade.order.FreightDiscount', order.shippingDiscountAmt],
  ['trade.order.platformShippingDiscount', order.platformShippingDiscount],
  ['trade.order.ShopDiscount', order.shopDiscountAmt],
  ['trade.order.ShopCouponDiscount', order.shopCouponDiscountAmt],
  ['trade.order.PlatformOffer', order.platformDiscountAmt],
  ['trade.order.PlatformCouponOffer', order.platformCouponDiscountAmt],
  ['user.userCenter.giftCart', order.benefitDiscount],
]

export const feesOf = (order: TradeOrder) => [
  ...feesFrom([['trade.order.taxFee', order.taxAmt]]),
  ...freight(order, 'trade.order.Freight'),
  ...feesFrom(
    [
      ...discounts(order),
      [
        // In the points mall, points can also pay a part of a price in money.
        order.pointPriceType ? 'trade.order.PointsDeduction' : 'order.detail.healthyBeans',
        order.tradeType === TRADE_TYPE.points ? 0 : order.pointDiscountAmount,
      ],
      ['order.detail.goodsCommission', order.commissionAmt],
      ['order.detail.freightCommission', order.shipCommissionAmt],
    ],
    true,
  ),
]

/** The price and the fees of a presale. The deposit and the balance are parts of the price and aren't added to it. */
export const presaleFeesOf = (order: TradeOrder) => [
  ...feesFrom([
    ['trade.order.TotalPrice', order.displaySkuAmt],
    ['trade.order.CommodityDeposit', order.preSaleInfo?.preSaleAmount],
    ['trade.order.ProductBalance', order.preSaleInfo?.balanceSaleAmount],
  ]),
  ...freight(order, 'order.shipFee.shipFee'),
  ...feesFrom([...discounts(order), ['order.detail.healthyBeans', order.pointDiscountAmount]], true),
]
