import {useEffect, useState} from 'react'
import {groupBy} from 'es-toolkit/array/groupBy'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import type {CalculatedCart} from '@/api/trade/cart'
import {useCartActions} from '@/components/cart/context'
import {cartLineNameOf, isReward} from '@/components/cart/line/labels'
import {listCart} from '@/components/cart/list'
import {wantedBy} from '@/components/cart/queue'
import type {Change} from '@/components/cart/queue'
import {orderedIn} from '@/components/cart/selection'
import type {CartGoods} from '@/components/cart/types'
import {useUntilChange} from '@/components/order/use-until-change'
import type {ConsultationParams} from '@/components/pharmacy/process-description'
import {checkPurchaseLimit, isRefusedAtOnce, qualityLimitOf} from '@/components/product/purchase-list/quality-limit'
import {askToCheck} from '@/hooks/pending-changes'
import {useSendOnce} from '@/hooks/use-send-once'
import {loadWhenIdle} from '@/platform/shared-script'
import {openCheckout, checkoutInputOfCart} from '@/services/checkout/input'
import {checkUserCertification} from '@/services/certification'
import {shopperIdOf, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {findMode, getShoppingMode} from '@/services/shopping-mode'
import {getAddressFromStorage} from '@/utils/address'
import {askYesNo, showConfirmDialog} from '@/utils/dialogs'
import {isInsured, needsPrescription} from '@/utils/medicine'

/**
 * Orders the ticked lines, once all changes are answered. Prescription medicine needs a doctor's consultation first:
 * `consent` holds the props of the dialog that explains it.
 */
export function useSubmitCart() {
  const {settle} = useCartActions()
  const [consultation, setConsultation] = useState<ConsultationParams>()
  // The cart's tab stays open when somebody else signs in. Its question must not order the last person's goods then.
  const untilChange = useUntilChange(shopperIdOf(useCommonData()))
  const [handOver, isHandingOver] = useSendOnce(order)
  useEffect(() => loadWhenIdle('PreOrder'), [])

  const [submit, isChecking, isStillShown] = useSendOnce(async () => {
    const settled = await settle(isStillShown)
    if (!settled || !(await isStillShown())) return
    const {cart, before} = settled
    const {valid} = listCart(cart)
    if (!isAsBefore(valid, before)) return askToCheck(t('common.request.pageChanged'))
    const chosen = valid.filter(({isSelected}) => isSelected)
    if (!chosen.length) return

    const limit = qualityLimitOf(chosen, cartLineNameOf)
    if (isRefusedAtOnce(limit.flag)) return checkPurchaseLimit(limit)

    const medicine = chosen.find(({item}) => needsPrescription(item?.medicineType))
    const goOn = () => handOver(chosen, cart, untilChange())
    if (!medicine) return checkPurchaseLimit(limit, goOn) && goOn()

    if (!(await checkUserCertification(medicine.item?.medicineType))) return
    // A prescription doesn't tell what is a gift or an exchange purchase, so both would cost their full price.
    const bought = chosen.filter((line) => !isReward(line))
    if (bought.some(({shopId}) => shopId !== medicine.shopId)) {
      return showConfirmDialog(t('common.modal.tipTitle'), t('trade.cart.oneStore.prescription'))
    }
    const {isInternal} = await getShoppingMode()
    if (!(await isStillShown())) return
    setConsultation(consultationOf(bought, isInternal ? 'internal' : 'normal'))
  })

  return {
    submit,
    isBusy: isChecking || isHandingOver,
    consent: {params: consultation, onClose: () => setConsultation(undefined)},
  }
}

/** Whether the order would be what the screen has shown at the press. */
function isAsBefore(lines: CartGoods[], {cart, changes}: {cart: CalculatedCart; changes: readonly Change[]}) {
  const wanted = wantedBy(changes)
  const {valid} = listCart(cart, {wanted})
  const changing = valid.filter(({id}) => wanted.get(id)?.becomes).map(({item}) => item?.id)
  return isEqual(orderedIn(lines, changing), orderedIn(valid, changing))
}

/** A buyer who would lose the medical insurance, or could still pick more gifts, is asked first. */
async function order(lines: CartGoods[], {total}: CalculatedCart, signal: AbortSignal) {
  const [title, loss] = [t('common.modal.tipTitle'), t('trade.cart.oneStore.insurance')]
  if (losesInsurance(lines) && !(await askYesNo(title, loss, {signal}))) return
  const lack = t('trade.cart.modal.lackExchangeContent')
  if (total?.needReconfirm && !(await askYesNo(lack, null, {signal}))) return
  await openCheckout(checkoutInputOfCart(lines, await getAddressFromStorage()), 'cart')
}

/**
 * Whether a medical insurance would pay for the goods of one store if they were ordered alone. None pays for orders in
 * the staff's mall, or for a customer.
 */
function losesInsurance(lines: CartGoods[]) {
  const {isInternal, customerId} = findMode()
  const stores = Object.values(groupBy(lines, ({shopId}) => shopId))
  return !isInternal && !customerId && stores.length > 1 && stores.some((goods) => goods.every(isInsured))
}

function consultationOf(lines: CartGoods[], type: ConsultationParams['type']): ConsultationParams {
  const goods = lines.map(({shopSkuId, skuQty, sku, item}) => ({
    shopSkuId,
    purchaseQty: skuQty,
    generalCode: sku?.generalCode,
    isOTC: needsPrescription(item?.medicineType),
  }))
  return {shopSku: JSON.stringify(goods), type, alfrom: 'Cart'}
}
