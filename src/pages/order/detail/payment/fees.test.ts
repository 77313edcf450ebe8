/*
 * Checks the fees in two ways. The first test recalculates the totals of the sample orders, which
 * finds a fee that is missing, doubled or has the wrong sign. The second gives each amount its own
 * number, which finds a label beside the wrong field.
 */
import {createElement} from 'react'
import {render} from '@testing-library/react-native'
import {sumBy} from 'es-toolkit'
import {postApiTradeOrderDetail} from '@/api/trade/order'
import type {TradeOrder} from '@/api/trade/order'
import {t} from '@/services/intl'
import {mobiles, openPage} from '@/testing/open-page'
import {textsOnScreen} from '@/testing/texts'
import {feesOf, presaleFeesOf} from './fees'
import {Payment} from '.'

/**
 * Rounding to whole fen keeps floating point out of the comparison: 1.1 * 100 gives
 * 110.00000000000001.
 */
const fen = (amount: TradeOrder['paidAmt'] | undefined) => Math.round(Number(amount ?? 0) * 100)

test('the price of the goods and the fees of each sample order add up to its total', async () => {
  const {sandbox} = await openPage('OrderDetail', {orderId: 700100}, {as: mobiles.shopper})
  const {orders} = await sandbox.getData()
  const own = Object.values(orders).filter(({userId}) => userId === 90001)
  // Without this check, a filter that finds nothing would let the loop pass unnoticed.
  expect(own.length).toBeGreaterThan(20)
  for (const {id: tradeOrderId, archivedAt} of own) {
    const order = (await postApiTradeOrderDetail({tradeOrderId, isArchived: !!archivedAt}))!
    const rows = sumBy(feesOf(order), ({amount, isDeduction}) => (isDeduction ? -1 : 1) * fen(amount))
    const isPresale = ['PENDING_DEPOSIT', 'PENDING_BALANCE'].includes(order.displayStatus!)
    if (isPresale) continue // The page shows no fees for these orders yet.
    const total = order.timeline?.paidTime ? order.paidAmt : order.needPayAmt
    // The id is in both objects so that a failure names the order.
    expect({tradeOrderId, total: fen(order.displaySkuAmt) + rows}).toEqual({tradeOrderId, total: fen(total)})
  }
})

// oxfmt-ignore
const AMOUNTS = [
  'displaySkuAmt', 'taxAmt', 'shippingAmt', 'shippingDiscountAmt', 'platformShippingDiscount', 'shopDiscountAmt',
  'shopCouponDiscountAmt', 'platformDiscountAmt', 'platformCouponDiscountAmt', 'benefitDiscount', 'pointDiscountAmount',
  'commissionAmt', 'shipCommissionAmt', 'stockOutRefundAmt', 'needPayAmt', 'ebaoAmt', 'thirdAmt',
]

test('each amount stands beside its own label', () => {
  const preSaleInfo = {preSaleAmount: 18, balanceSaleAmount: 19}
  // The position gives the value: `displaySkuAmt` is 1, `taxAmt` is 2 and `thirdAmt` is 17. The
  // presale amounts continue with 18 and 19.
  const order = {id: 1, orderCode: 'A1', preSaleInfo, ...Object.fromEntries(AMOUNTS.map((name, at) => [name, at + 1]))}
  // A `.ts` file can't contain JSX, hence `createElement`.
  render(createElement(Payment, {order}))
  const expected = [
    '商品总价 | ¥1.00 | 税费 | ¥2.00 | 运费 | ¥3.00 | 运费优惠 | -¥4.00 | 平台运费优惠 | -¥5.00',
    '店铺优惠 | -¥6.00 | 店铺券优惠 | -¥7.00 | 平台优惠 | -¥8.00 | 平台券优惠 | -¥9.00 | 礼品卡 | -¥10.00',
    '健康豆 | -¥11.00 | 商品佣金 | -¥12.00 | 运费佣金 | -¥13.00 | 退补金额 | -¥14.00 | 总金额:  | ¥15.00',
    '订单信息 | 订单编号 | A1 | 复制 | 创建时间 | 医保支付 | ¥16.00 | 现金支付 | ¥17.00',
  ]
  expect(textsOnScreen()).toBe(expected.join(' | '))

  const ofPresale = presaleFeesOf(order).map(({label, amount}) => `${t(label)} ${amount}`)
  expect(ofPresale.slice(0, 4)).toEqual(['商品总价 1', '商品定金 18', '商品尾款 19', '运费 3'])
})
