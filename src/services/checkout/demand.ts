import {omit} from 'es-toolkit/object/omit'
import type {PrescriptionDemand} from '@/api/item/purchase'
import {getCommonData, refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'

/** The terms of an earlier checkout, even of one that was given up. They must not change the next one's prices. */
const EARLIER_TERMS = [
  'activityTag',
  'preSellPayTypeDict',
  'isGroupPurchasing',
  'groupPurchasingId',
  'disableItemCoupon',
  'integralMall',
  'deliveryTypeChangeInfo',
  'overCoveredArea',
] as const

interface Options {
  /** The shop that sells the medicines. The default is the shop of the first one. */
  shopId?: number | undefined
  /** The ways of delivery. The default is those of the checkout before. */
  distributeMode?: string[]
}

const FROM = 'prescription-list'

const hasOpenCheckout = (id: number) =>
  NavigationService.findOpen('PreOrder')?.params?.from === FROM &&
  getCommonData().preOrderCommonData?.baseData?.purchaseDetailId === id

/**
 * Opens the checkout with all prescribed medicines. It starts without the choices of an earlier checkout, unless the
 * checkout of the same prescription is still open: then the buyer returns to that.
 */
export async function openDemandCheckout(
  {id, baseData, purchaseOrderLineList}: PrescriptionDemand,
  {shopId, distributeMode}: Options = {},
) {
  if (hasOpenCheckout(id)) return NavigationService.navigate('PreOrder', {from: FROM})
  const lines = purchaseOrderLineList ?? []
  if (!lines.length) return
  const lineIds = lines.map((line) => line.id)
  await refresh('preOrderCommonData', (before) => ({
    shopAndPurchaseMap: {[shopId ?? lines[0]?.lineBaseData?.shopSku?.shopId ?? '']: id},
    renderTradeOrderLineReqVO: lines.map(({shopSkuId, purchaseQty}) => ({
      shopSkuId,
      tradeQty: purchaseQty,
      orderedQty: purchaseQty,
      purchaseOrderMap: {[id]: lineIds},
    })),
    redirectParams: {
      ...omit({...before?.redirectParams}, EARLIER_TERMS),
      orderLineList: [], // The checkout falls back to these lines if no medicine is left in stock.
      tradeType: baseData?.shop?.shopType || 'B2C',
      ...(distributeMode && {distributeMode}),
    },
    baseData: {...baseData, purchaseDetailId: id},
  }))
  NavigationService.navigate('PreOrder', {from: FROM})
}
