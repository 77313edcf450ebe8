/*
 * Carries out what the buttons of the SKU sheet ask for. Adding to the cart reloads the SKU for
 * the chosen quantity, may ask about missing gifts and then sends the request. Buying reloads the
 * SKU and checks the purchase limit side by side, then goes on to the checkout or, for a
 * prescription medicine, to the consultation. After the waits the code asks whether the page is
 * still shown, so that a buyer who has left isn't questioned or moved elsewhere.
 */
import {useState} from 'react'
import {forSamePerson} from '@/api/changes'
import {postApiQueryQualityLimit} from '@/api/item/product'
import {postApiTradeCartBatchAdd} from '@/api/trade/cart'
import type {ConsultationParams} from '@/components/pharmacy/process-description'
import {useAddToCart} from '@/components/product/add-cart/use-add-to-cart'
import {checkPurchaseLimit} from '@/components/product/purchase-list/quality-limit'
import {asOfNow} from '@/hooks/as-of-now'
import {usePersistFn} from '@/hooks/use-persist-fn'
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
import {loadSku} from '../data/load-item'
import type {ItemDynamicData, ItemInfo} from '../data/records'
import {checkoutInputOfItem} from './checkout-input'
import type {BoughtItem, Choice} from './checkout-input'
import {wantsBeforePresale, wantsWithoutGifts} from './questions'
import type {OpenSheet} from './sku-sheet/use-leaving'

/**
 * Adds the shown SKU to the cart, or buys it. A prescription medicine leads to a doctor's consultation, for which
 * `consent` asks the buyer first. `onAdded` is called once the goods are in the cart.
 */
export function useBuying(onAdded: () => void) {
  const item = useItemDetail()
  const {getNow} = item
  const [consultation, setConsultation] = useState<ConsultationParams>()
  const isStillShown = useStillShown()
  // No purchase waits for the distributor's reward, which may come while the buyer still answers questions.
  const getRewards = usePersistFn(() => item.distributeConfig)

  const cart = useAddToCart(postApiTradeCartBatchAdd)
  async function addCart(sheet: OpenSheet, quantity: number) {
    cart.look()
    const {staticData, dynamicData, addressInfo} = getNow()
    const {sku, price} = dynamicData // The cart compares later prices with the one that the buyer saw here.
    if (!sku) return
    const add = asOfNow(cart.add) // The buyer may leave the page before the answer has come.
    // Loaded for this quantity, because the gifts depend on it. It serves only the question; the
    // request sends the price from the page.
    const fresh = await forSamePerson(loadSku(staticData, sku.id, addressInfo, quantity))
    // A buyer who has left the page isn't asked, and finds the item in the cart.
    if ((await isStillShown()) && !(await wantsWithoutGifts(fresh, 'addCart'))) return
    // Declining the gifts returns before this block and leaves the sheet open. From here on the
    // sheet closes in any case, also when the request is refused or fails.
    try {
      const isAdded = await add({shopSkuId: sku.id, skuQty: quantity, snapshotPrc: price ?? undefined})
      // Returning here skips `onAdded`, so a refusal isn't treated as a finished purchase.
      if (!isAdded) return void Toast.info(t('common.product.addFailed'))
      Toast.success(t('trade.payResult.addShoppingSuccess'), 1)
      onAdded()
      reportAdded(staticData.itemInfo, dynamicData, quantity)
      // Not waited for, so the sheet doesn't stay open for the new cart count.
      void refresh('cartCount')
    } finally {
      sheet.close()
    }
  }

  async function checkOut(sheet: OpenSheet, bought: BoughtItem, choice: Choice) {
    // Asked before the sheet closes, so a buyer who declines can choose again in it.
    if (!(await wantsBeforePresale(bought.dynamicData))) return
    sheet.close()
    // Both questions may take long, so the page is checked once more before the checkout opens.
    if (!(await wantsWithoutGifts(bought.dynamicData, 'buy')) || !(await isStillShown())) return
    // The rewards are read only now, after the questions, and replace the ones captured when the
    // purchase began.
    const redirectParams = checkoutInputOfItem({...bought, distributeConfig: getRewards()}, choice)
    const {messageId, source} = bought.visit
    // An empty message id or source is left out instead of being passed on as an empty value.
    await openCheckout(redirectParams, 'itemDetail', {...(messageId && {messageId}), ...(source && {source})})
  }

  async function consult(sheet: OpenSheet, {staticData, dynamicData}: BoughtItem, quantity: number) {
    const isCertified = await checkUserCertification(staticData.itemInfo.medicineType, sheet.wait)
    // Closes whether or not the buyer is certified; the consultation or the certification takes
    // over from here.
    sheet.close()
    if (!isCertified || !(await isStillShown())) return
    const {sku, generalCode} = dynamicData
    const goods = {shopSkuId: sku?.id, purchaseQty: quantity, generalCode, isOTC: true}
    const type = item.isInternal ? 'internal' : 'normal'
    // Only stores the parameters. The page gets them as `consent.params`, and the consultation
    // waits for the buyer's agreement.
    setConsultation({shopSku: JSON.stringify([goods]), type, alfrom: 'itemDetail'})
  }

  const [goOnAfterWarning] = useSendOnce((sheet: OpenSheet, goOn: () => Promise<void>) => {
    // `goOn` closes the sheet as well, so after a warning `close` is called twice and must bear
    // that.
    sheet.close()
    return goOn()
  })
  async function buyNow(sheet: OpenSheet, choice: Choice) {
    // The values from `getNow` replace those of the last render.
    const now = {...item, ...getNow()}
    const {sku, generalCode, merchantId = 0} = now.dynamicData
    if (!sku) return
    const asked = {generalCode: generalCode ?? '', shopMerchantId: merchantId, number: choice.quantity}
    const loading = loadSku(now.staticData, sku.id, now.addressInfo, choice.quantity)
    // If either request fails, this line throws before anything has closed the sheet, and the
    // buyer can try again.
    const [limit, fresh] = await sheet.wait(Promise.all([postApiQueryQualityLimit(asked), loading]))
    if (!(await isStillShown())) return
    // From here on the purchase uses the SKU as just loaded for this quantity, not the one on the
    // page.
    const bought = {...now, dynamicData: fresh}
    const isPrescription = needsPrescription(now.staticData.itemInfo.medicineType)
    const goOn = () => (isPrescription ? consult(sheet, bought, choice.quantity) : checkOut(sheet, bought, choice))
    // A missing answer or an empty flag counts as no limit.
    const flag = limit?.qualityLimitFlag || 'GREEN'
    // Goes on at once if the check allows it; otherwise the callback continues the purchase after
    // a warning that the buyer accepts.
    if (checkPurchaseLimit({flag, about: fresh.skuName}, () => goOnAfterWarning(sheet, goOn))) await goOn()
  }

  return {addCart, buyNow, consent: {params: consultation, onClose: () => setConsultation(undefined)}}
}

function reportAdded({shopId, shopItemId, categoryId}: ItemInfo, {sku, price}: ItemDynamicData, quantity: number) {
  const {Um_Key_ElementInfo = '', Um_Key_ComponentType = ''} = analyticsSession.element
  // A missing value is reported as an empty string, but 0 stays '0'.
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
