import {omit} from 'es-toolkit/object/omit'
import type {PrescriptionDemand} from '@/api/item/purchase'
import {getCommonData, refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'

/** On what terms an earlier purchase was made, even if it was given up. These must not price the next one. */
const ITS_OWN_TERMS = [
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
  /** Of the shop that sells it; unless given, that of the first medicine. */
  shopId?: number | undefined
  /** Unless given, the goods come as those of the checkout before. */
  distributeMode?: string[]
}

const FROM = 'prescription-list'

/** Whether the checkout of this demand is open below. */
const hasOpenCheckout = (id: number) =>
  NavigationService.findOpen('PreOrder')?.params?.from === FROM &&
  getCommonData().preOrderCommonData?.baseData?.purchaseDetailId === id

/**
 * Opens the checkout with all that was prescribed. Of an earlier checkout's choices none is left, but whoever has only had a
 * look at the prescription returns to theirs.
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
      ...omit({...before?.redirectParams}, ITS_OWN_TERMS),
      orderLineList: [], // if no medicine is left in stock, the checkout orders what stands here
      tradeType: baseData?.shop?.shopType || 'B2C',
      ...(distributeMode && {distributeMode}),
    },
    baseData: {...baseData, purchaseDetailId: id},
  }))
  NavigationService.navigate('PreOrder', {from: FROM})
}
