/*
 * Shows the order card waiting for an evaluation, already evaluated, and for an internal shop.
 */
import type {TradeOrder} from '@/api/trade/order'
import {DemoPage} from '@/components/common/page-container/demo-page'
import type {Demos} from '@/kit/demo'
import {OrderEvaluationCard} from '.'

const image = '/sandbox/pictures/product/box-101.svg'

/**
 * The second line says itself that it is sold by weight while its pack doesn't, so soldAs has to
 * carry the type over.
 */
const order: TradeOrder = {
  id: 1,
  shop: {id: 301, shopName: '安心大药房（人民广场店）'},
  tradeOrderLineList: [
    {
      id: 11,
      tradeQty: 2,
      shopSku: {skuName: '布洛芬缓释胶囊', image, salePrc: 18.9, attributes: [{attrVal: '0.3g'}, {attrVal: '20粒'}]},
    },
    {
      id: 12,
      tradeQty: 0.5,
      itemBusinessType: 'WEIGH',
      shopSku: {
        skuName: '宁夏枸杞 头茬特级大果（独立小包装，开袋即食）',
        image,
        salePrc: 12345.5,
        marketingUnit: 'kg',
      },
    },
  ],
}

/**
 * The props are spread after the default order, so a demo can replace it.
 */
const show = (props: Partial<Parameters<typeof OrderEvaluationCard>[0]>) => () => (
  <DemoPage>
    <OrderEvaluationCard order={order} {...props} />
  </DemoPage>
)

export default {
  待评价: show({}),
  已评价: show({order: {...order, tradeOrderCommentStatus: 'EVALUATED'}}),
  员工商城: show({isInternal: true}),
} satisfies Demos
