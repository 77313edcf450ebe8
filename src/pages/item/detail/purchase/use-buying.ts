import {useState} from 'react'
import {postApiQueryQualityLimit} from '@/api/item/product'
import {postApiTradeCartBatchAdd} from '@/api/trade/cart'
import type {ConsultationParams} from '@/components/pharmacy/process-description'
import {useAddToCart} from '@/components/product/add-cart/use-add-to-cart'
import {checkPurchaseLimit} from '@/components/product/purchase-list/quality-limit'
import {useSendOnce} from '@/hooks/use-send-once'
import {useStillShown} from '@/hooks/use-still-shown'
import {Toast} from '@/kit/toast'
import {analyticsSession, trackEvent} from '@/services/analytics'
import {checkUserCertification} from '@/services/certification'
import {openCheckout} from '@/services/checkout/input'
import {getCommonData, refresh} from '@/services/common-data'
import {t} from '@/services/intl'
import {needsPrescription} from '@/utils/medicine'
import {useItemDetail} from '../data/context'
import type {ItemDynamicData, ItemInfo} from '../data/records'
import {checkoutInputOfItem} from './checkout-input'
import type {Choice} from './checkout-input'
import {wantsBeforePresale, wantsWithoutGifts} from './questions'

/**
 * Adds the shown SKU to the cart, or buys it. `onDone` closes the sheets in which the buyer chose it. A prescription
 * medicine leads to a doctor's consultation, for which `consent` asks the buyer first.
 */
export function useBuying(onDone: () => void) {
  const item = useItemDetail()
  const {staticData, dynamicData, busyWhile, getDynamicData} = item
  const [consultation, setConsultation] = useState<ConsultationParams>()
  const isStillShown = useStillShown()

  const cart = useAddToCart(postApiTradeCartBatchAdd)
  const [addCart] = useSendOnce(async (quantity: number) => {
    cart.look()
    const {sku, price} = dynamicData // The cart compares later prices with the one that the buyer saw here.
    const fresh = await busyWhile(getDynamicData(quantity))
    // A buyer who has left the page isn't asked, and finds the item in the cart.
    if (!sku || ((await isStillShown()) && !(await wantsWithoutGifts(fresh, 'addCart')))) return
    const line = {shopSkuId: sku.id, skuQty: quantity, snapshotPrc: price ?? undefined}
    try {
      if (!(await busyWhile(cart.add(line)))) return void Toast.info(t('common.product.addFailed'))
      Toast.success(t('trade.payResult.addShoppingSuccess'), 1)
      reportAdded(staticData.itemInfo, dynamicData, quantity)
      void refresh('cartCount')
    } finally {
      onDone()
    }
  })

  const [checkOut] = useSendOnce(async (fresh: ItemDynamicData, choice: Choice) => {
    if (!(await wantsBeforePresale(fresh))) return
    onDone()
    if (!(await wantsWithoutGifts(fresh, 'buy')) || !(await isStillShown())) return
    const redirectParams = checkoutInputOfItem({...item, dynamicData: fresh}, choice)
    const {messageId, source} = item.visit
    await openCheckout(redirectParams, 'itemDetail', {...(messageId && {messageId}), ...(source && {source})})
  })

  const [consult] = useSendOnce(async ({sku, generalCode}: ItemDynamicData, quantity: number) => {
    onDone()
    if (!(await busyWhile(checkUserCertification(staticData.itemInfo.medicineType)))) return
    const goods = {shopSkuId: sku?.id, purchaseQty: quantity, generalCode, isOTC: true}
    const type = item.isInternal ? 'internal' : 'normal'
    if (await isStillShown()) setConsultation({shopSku: JSON.stringify([goods]), type, alfrom: 'itemDetail'})
  })

  const [buyNow] = useSendOnce(async (purchase: Choice) => {
    const {generalCode, merchantId = 0} = dynamicData
    const asked = {generalCode: generalCode ?? '', shopMerchantId: merchantId, number: purchase.quantity}
    // Both requests start at once, so that the buyer gets the SKU that was shown at the press.
    const answers = Promise.all([postApiQueryQualityLimit(asked), getDynamicData(purchase.quantity)])
    const [limit, fresh] = await busyWhile(answers)
    if (!(await isStillShown())) return
    const isPrescription = needsPrescription(staticData.itemInfo.medicineType)
    const goOn = () => (isPrescription ? consult(fresh, purchase.quantity) : checkOut(fresh, purchase))
    if (checkPurchaseLimit(limit?.qualityLimitFlag || 'GREEN', goOn)) await goOn()
  })

  return {addCart, buyNow, consent: {params: consultation, onClose: () => setConsultation(undefined)}}
}

function reportAdded({shopId, shopItemId, categoryId}: ItemInfo, {sku, price}: ItemDynamicData, quantity: number) {
  const {Um_Key_ElementInfo = '', Um_Key_ComponentType = ''} = analyticsSession.element
  const text = (value?: number | null) => String(value ?? '')
  const args = {
    Um_Key_AddQuantity: text(quantity),
    Um_Key_SalePrice: text(sku?.originalPrc),
    Um_Key_ActivityPrice: text(price),
    Um_Key_SkuID: text(sku?.id),
    Um_key_ShopID: text(shopId),
    Um_Key_GoodsID: text(shopItemId),
    Um_Key_Category: text(categoryId),
    Um_Key_UserID: text(getCommonData().user.id),
    Um_Key_ElementInfo,
    Um_Key_ComponentType,
  }
  void trackEvent({eventId: 'Um_Event_addShoppingCart', args})
}
