/*
 * Feeds made-up order lines to `OrderLines` and wraps each set in a demo page. The cases share one
 * base line and change only what they show, such as long texts, rewards, weight, tax or points.
 */
import type {TradeOrder, TradeOrderLine} from '@/api/trade/order'
import {DemoPage} from '@/components/common/page-container/demo-page'
import {Section} from '@/components/common/section'
import {usual} from '@/components/product/card-parts/demo-items'
import type {Demos} from '@/kit/demo'
import {OrderLines} from './lines'
import type {LineProps} from '.'

const sku = {
  shopItemId: 10701,
  shopId: 301,
  skuName: '上臂式电子血压计',
  image: usual.mainImage ?? null,
  attributes: [{attrVal: '标准款'}, {attrVal: '常规袖带'}],
}
const line: TradeOrderLine = {id: 1, tradeQty: 1, shopSku: sku, priceInfo: {displayUnitAmt: 229}}
/**
 * The business type makes the quantity a weight, and the unit is put after it. Null attributes
 * leave out the text of the pack.
 */
const weighed = {...sku, skuName: '宁夏枸杞', businessType: 'WEIGH', marketingUnit: 'kg', attributes: null}
/**
 * It has a member price, a tag, two buttons and long texts at once. The coupon button needs the
 * source "detail", which `demo` uses by default.
 */
const long: TradeOrderLine = {
  ...line,
  tradeQty: 128,
  campaignSubType: 'STRAIGHT_DOWN',
  memberPrice: 11699,
  priceInfo: {displayUnitAmt: 12345.67},
  operationList: [{operation: 'buyerApplyReverse'}, {operation: 'checkCouponCode'}],
  shopSku: {
    ...sku,
    skuName: '国家统一医保编码 上臂式全自动电子血压计 家用语音播报大屏测量仪',
    attributes: [{attrVal: '家庭三人装，附赠分装药盒与用药提醒卡'}],
    validMedicalInsuranceItem: true,
    shopItem: {medicineType: '4', transportMethod: 'COLD_CHAIN', isDtp: true},
  },
}
/**
 * Each reward needs an id of its own, because `OrderLines` uses the ids as React keys.
 */
const reward = (id: number, businessType: string, price: number): TradeOrderLine => ({
  ...line,
  id,
  businessType,
  priceInfo: {displayUnitAmt: price},
})

/**
 * An empty order and no order differ. `{}` becomes an order with the id 1, so the line can have
 * buttons, while undefined stays undefined and the line is drawn as in a parcel.
 */
const demo = (lines: TradeOrderLine[], order?: Partial<TradeOrder>, source: LineProps['source'] = 'detail') =>
  function Demo() {
    return (
      <DemoPage>
        <Section>
          <OrderLines lines={lines} order={order && {id: 1, ...order}} source={source} />
        </Section>
      </DemoPage>
    )
  }

export default {
  一般: demo([line], {}),
  在列表里: demo([line], {}, 'manage'),
  很长: demo([long], {}),
  赠品和换购: demo([line, reward(2, 'GIFT', 0), reward(3, 'EXCHANGE', 9.9), {...line, id: 4}], {}),
  称重实发: demo([{...line, tradeQty: 2, deliveredQty: 1.5, shopType: 'O2O', shopSku: weighed}], {}),
  跨境: demo(
    [
      {...line, priceInfo: {displayUnitAmt: 12345.67, taxAmt: 1123.4}},
      {...line, id: 2},
    ],
    {tradeType: 'NORMAL_SALE_CBE'},
  ),
  积分: demo([{...line, priceInfo: {displayUnitAmt: 19.9, pointUnitAmt: 12000}}], {
    tradeType: 'NORMAL_POINT_REDEEM',
    pointPriceType: 'POINT_CASH',
  }),
  '包裹里，已取消': demo([{...line, status: 'CANCEL_ALL'}]),
} satisfies Demos
