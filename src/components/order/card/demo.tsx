/*
 * Provides sample cards for the demo pages: ordinary, unpaid, from abroad, paid with points, from
 * another platform, and with a very long shop name. Each sample is the same basic order with some
 * fields replaced, and refreshing only shows a toast.
 */
import {usual} from '@/components/product/card-parts/demo-items'
import {DemoPage} from '@/components/common/page-container/demo-page'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import type {ListedOrder} from './listed'
import {OrderItem} from '.'

const order: ListedOrder = {
  id: 1,
  shop: {id: 301, shopName: '松果湾药房（滨江路店）'},
  displayStatus: 'UN_RECEIVED',
  payStatus: 'PAID',
  paidAmt: 229,
  skuTotalCount: 1,
  tradeOrderLineList: [
    {
      id: 1,
      tradeQty: 1,
      priceInfo: {displayUnitAmt: 229},
      shopSku: {skuName: '上臂式电子血压计', image: usual.mainImage},
    },
  ],
  operationList: [{operation: 'checkExpressTrack'}],
}
const long = '松果湾大药房连锁有限公司人民广场地铁站二号出口旗舰店'

/**
 * Returns a component, not an element. The merge is shallow, so a sample that sets `shop` replaces
 * the whole shop and must repeat its id and name.
 */
const demo = (own: Partial<ListedOrder>, props?: {source?: 'detail'; isOfOtherPlatform?: boolean}) =>
  function Demo() {
    return (
      <DemoPage>
        <OrderItem order={{...order, ...own}} refreshData={() => Toast.info('刷新')} {...props} />
      </DemoPage>
    )
  }

const unpaid = {payStatus: 'UNPAID', needPayAmt: 12345.67}

/**
 * `closesAt` is computed once, when the module loads. The 1,500,000 ms, or 25 minutes, therefore
 * run from then on and not from opening the sample.
 */
export default {
  一般: demo({}),
  待付款: demo({...unpaid, displayStatus: 'PENDING_PAY', closesAt: Date.now() + 1_500_000}),
  '跨境，很长': demo({
    ...unpaid,
    shop: {id: 304, shopName: long, tradeType: 'CROSS-BORDER'},
    tradeType: 'NORMAL_SALE_CBE',
    displayStatus: 'WAIT_CUSTOMS_CLEARANCE',
    bondedWarehouse: '东澜保税仓',
    taxAmt: 1123.4,
  }),
  积分商城: demo({
    tradeType: 'NORMAL_POINT_REDEEM',
    pointPriceType: 'POINT_CASH',
    actualNeedPayPoints: 12000,
    paidAmt: 19.9,
    displayStatus: 'COMPLETE',
  }),
  其他平台: demo({salesPlatform: 'ALIPAY', displayStatus: 'CLOSED'}, {isOfOtherPlatform: true}),
  '订单详情，很长': demo({shop: {id: 301, shopName: long}}, {source: 'detail'}),
} satisfies Demos
