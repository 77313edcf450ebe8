/*
 * Shows the demand card in four situations: ready to buy, refused, used, and on the demand's own
 * page. Each demo lays a few fields over one complete demand.
 */
import type {PrescriptionDemand} from '@/api/item/purchase'
import {DemoPage} from '@/components/common/page-container/demo-page'
import {usual} from '@/components/product/card-parts/demo-items'
import type {Demos} from '@/kit/demo'
import {PrescriptionCard} from './card'

const shopSku = {
  shopId: 301,
  skuName: '苯磺酸氨氯地平片',
  image: usual.mainImage,
  salePrc: 29.8,
  shopItem: {medicineType: '4'},
}
const demand: PrescriptionDemand = {
  id: 1,
  purchaseOrderCode: 'XQ1',
  status: 'WAITING_ORDER',
  baseData: {preScImageListByObs: ['/prescription.png']},
  purchaseOrderLineList: [{id: 1, shopSkuId: 108011, purchaseQty: 2, lineBaseData: {shopSku}}],
}

/**
 * Returns a component, not an element. `from` can only be the demand's own page here; without it
 * the card has its link and buttons.
 */
const demo = (own: Partial<PrescriptionDemand>, from?: 'prescription-detail') => () => (
  <DemoPage>
    <PrescriptionCard data={{...demand, ...own}} from={from} />
  </DemoPage>
)

export default {
  待使用: demo({}),
  药师驳回: demo({status: 'AUDIT_REJECT', rejectionReason: '处方用量超出说明书范围'}),
  已使用: demo({status: 'DONE'}),
  需求单详情里: demo({}, 'prescription-detail'),
} satisfies Demos
