import type {PrescriptionDemand} from '@/api/item/purchase'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {SHOP_TYPE} from '@/constants/shop'
import {getCommonData, refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {showCheckout} from '@/services/shopping-mode'
import {needsPrescription} from '@/utils/medicine'

const FROM = 'prescription-list'

const hasOpenCheckout = (id: number) =>
  NavigationService.findOpen('PreOrder')?.params?.from === FROM &&
  String(getCommonData().preOrderCommonData?.baseData?.purchaseDetailId) === String(id)

/**
 * Opens the checkout with all prescribed medicines. It starts without the choices of an earlier checkout, unless the
 * checkout of the same prescription is still open: then the buyer returns to that. `shopId` is the shop that sells the
 * medicines. The default is the shop of the first one.
 */
export async function openDemandCheckout({id, baseData, purchaseOrderLineList}: PrescriptionDemand, shopId?: number) {
  if (hasOpenCheckout(id)) return showCheckout({from: FROM})
  const lines = purchaseOrderLineList ?? []
  if (!lines.length) return
  const {online, quickonline} = ORDER_DELIVERY_METHOD
  const shopType = baseData?.shop?.shopType
  const lineIds = lines.map((line) => line.id)
  await refresh('preOrderCommonData', {
    shopAndPurchaseMap: {[shopId ?? lines[0]?.lineBaseData?.shopSku?.shopId ?? '']: id},
    renderTradeOrderLineReqVO: lines.map(({shopSkuId, purchaseQty}) => ({
      shopSkuId,
      tradeQty: purchaseQty,
      orderedQty: purchaseQty,
      purchaseOrderMap: {[id]: lineIds},
    })),
    redirectParams: {
      orderLineList: [], // The checkout falls back to these lines if no medicine is left in stock.
      tradeType: shopType || 'B2C',
      distributeMode: [shopType === SHOP_TYPE.o2o ? quickonline : online],
    },
    baseData: {
      ...baseData,
      purchaseDetailId: id,
      medicineIds: lines
        .filter(({lineBaseData}) => needsPrescription(lineBaseData?.shopSku?.shopItem?.medicineType))
        .map(({shopSkuId}) => shopSkuId),
    },
  })
  showCheckout({from: FROM})
}
