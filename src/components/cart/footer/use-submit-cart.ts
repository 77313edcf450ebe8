import {useEffect, useState} from 'react'
import type {CalculatedCart} from '@/api/trade/cart'
import {useCartActions} from '@/components/cart/context'
import {listCart} from '@/components/cart/list'
import type {CartGoods} from '@/components/cart/types'
import type {ConsultationParams} from '@/components/pharmacy/process-description'
import {checkPurchaseLimit, isRefusedAtOnce, qualityLimitOf} from '@/components/product/purchase-list/quality-limit'
import {useSendOnce} from '@/hooks/use-send-once'
import {loadWhenIdle} from '@/platform/shared-script'
import {openCheckout, checkoutInputOfCart} from '@/services/checkout/input'
import {checkUserCertification} from '@/services/certification'
import {t} from '@/services/intl'
import {getShoppingMode} from '@/services/shopping-mode'
import {getAddressFromStorage} from '@/utils/address'
import {showConfirmDialog} from '@/utils/dialogs'
import {needsPrescription} from '@/utils/medicine'

/**
 * Orders the ticked lines, once all changes are answered. Prescription medicine needs a doctor's consultation first:
 * `consent` holds the props of the dialog that explains it.
 */
export function useSubmitCart() {
  const {settle} = useCartActions()
  const [consultation, setConsultation] = useState<ConsultationParams>()
  const [handOver, isHandingOver] = useSendOnce(order)
  useEffect(() => loadWhenIdle('PreOrder'), [])

  const [submit, isChecking, isStillShown] = useSendOnce(async () => {
    const cart = await settle()
    if (!cart || !(await isStillShown())) return
    const chosen = listCart(cart).valid.filter(({isSelected}) => isSelected)
    if (!chosen.length) return

    const flag = qualityLimitOf(chosen)
    if (isRefusedAtOnce(flag)) return checkPurchaseLimit(flag)

    const medicine = chosen.find(({item}) => needsPrescription(item?.medicineType))
    const goOn = () => handOver(chosen, cart)
    if (!medicine) return checkPurchaseLimit(flag, goOn) && goOn()

    if (!(await checkUserCertification(medicine.item?.medicineType))) return
    if (chosen.some(({shopId}) => shopId !== medicine.shopId)) {
      return showConfirmDialog(t('common.modal.tipTitle'), t('trade.cart.oneStore.prescription'))
    }
    const {isInternal} = await getShoppingMode()
    if (!(await isStillShown())) return
    setConsultation(consultationOf(chosen, isInternal ? 'internal' : 'normal'))
  })

  return {
    submit,
    isBusy: isChecking || isHandingOver,
    consent: {params: consultation, onClose: () => setConsultation(undefined)},
  }
}

/** A buyer who could still pick more gifts is asked first. */
async function order(lines: CartGoods[], {total}: CalculatedCart) {
  const open = async () => openCheckout(checkoutInputOfCart(lines, await getAddressFromStorage()), 'cart')
  if (!total?.needReconfirm) return open()
  showConfirmDialog(t('trade.cart.modal.lackExchangeContent'), null, () => void open())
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
