/*
 * Shows the after-sale card in three states: waiting for the buyer's return, a reissue that the
 * seller has yet to ship, and an archived one. All start from one sample, and each variant
 * replaces some of its facts.
 */
import type {ReverseTradeOrder} from '@/api/trade/after-sales'
import {DemoPage} from '@/components/common/page-container/demo-page'
import type {Demos} from '@/kit/demo'
import {AfterSaleCard} from '.'

const picture = (name: string) => `/sandbox/pictures/product/${name}.svg`

/**
 * The three lines take different paths through `AfterSaleLine`: a product with a count, a gift
 * without a price, which is shown with the amount 0, and goods sold by weight, whose quantity is
 * rounded and followed by "kg".
 */
const afterSale: ReverseTradeOrder = {
  id: 1,
  reverseTradeOrderType: 'SALE_RETURN',
  reverseTradeOrderStatus: 'WAITING_FOR_BUYER_RETURN',
  operationList: ['returnItems', 'cancelAfterSales'],
  baseDataInfo: {shop: {id: 301, shopName: '松果湾药房（滨江路店）'}},
  reverseTradeOrderLineList: [
    {
      id: 1,
      reverseQty: 2,
      averageUnitAmt: 12999,
      shopSku: {
        skuName: '家用制氧机 医用级静音双人吸氧 老人孕妇便携式',
        medicineType: '4',
        validMedicalInsuranceItem: true,
        attributes: [{attrVal: '5L'}, {attrVal: '带雾化'}],
        image: picture('monitor-704'),
      },
    },
    {id: 2, reverseQty: 1, sourceType: 'PREFERENTIAL_GIFT', shopSku: {skuName: '吸氧管', image: picture('box-101')}},
    {
      id: 3,
      reverseQty: 1.23456,
      averageUnitAmt: 39.8,
      shopSku: {skuName: '枸杞', businessType: 'WEIGH', marketingUnit: 'kg', image: picture('jar-601')},
    },
  ],
}

/**
 * The facts replace whole top-level fields and aren't merged deeper, so a new `baseDataInfo` would
 * have to bring its shop along.
 */
const demo = (facts: Partial<ReverseTradeOrder>) => () => (
  <DemoPage>
    <AfterSaleCard afterSale={{...afterSale, ...facts}} refreshData={() => {}} />
  </DemoPage>
)

/**
 * With `operationList` null, the reissue keeps only the button to the detail page. The archived
 * one has no buttons, as `archivedTime` removes them.
 */
export default {
  待退回: demo({}),
  补发: demo({
    reverseTradeOrderType: 'SALE_REISSUE',
    reverseTradeOrderStatus: 'WAITING_FOR_SELLER_SHIP',
    operationList: null,
  }),
  已归档: demo({reverseTradeOrderStatus: 'REVERSE_CLOSE', archivedTime: 1}),
} satisfies Demos
