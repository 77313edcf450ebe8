/*
 * Guards the hand-over of the ticked lines with a chain of checks, any of which can end the
 * attempt. Without a line for which `showOTC` holds, `submit` goes from the quantity limit
 * straight to `handOver`. With one, it goes on through certification, shop and shopping mode and
 * ends by setting `type`, which makes `consent.params` defined and leaves the next step to the
 * caller.
 */
import {useState} from 'react'
import type {CartGoods} from '@/components/cart/types'
import type {ConsultationParams} from '@/components/pharmacy/process-description'
import {checkProduct, isBarred, qualityLimitOf} from '@/components/product/purchase-list/quality-limit'
import {useSendOnce} from '@/hooks/use-send-once'
import {useStillShown} from '@/hooks/use-still-shown'
import {checkUserCertification} from '@/services/certification'
import {t} from '@/services/intl'
import {getShoppingMode} from '@/services/shopping-mode'
import {showConfirmDialog} from '@/utils/dialogs'
import {showOTC} from '@/utils/medicine'

/**
 * The checks before the ticked lines are handed over. With a medicine on prescription the way leads through a doctor's
 * consultation, of which `consent` asks the buyer first.
 */
export function useSubmit(lines: readonly CartGoods[], onSubmit: () => Promise<unknown>) {
  /** Of the consultation that the buyer is being asked about. */
  const [type, setType] = useState<ConsultationParams['type']>()
  const isStillShown = useStillShown()
  const [handOver, isHandingOver] = useSendOnce(onSubmit)

  const chosen = lines.filter(({isSelected}) => isSelected)
  const [submit, isChecking] = useSendOnce(async () => {
    const flag = qualityLimitOf(chosen)
    if (isBarred(flag)) return checkProduct(flag)

    const medicine = chosen.find(({item}) => showOTC(item?.medicineType))
    // `handOver` is given to `checkProduct` as a callback and is also called here at once if the
    // result is truthy.
    if (!medicine) return checkProduct(flag, handOver) && handOver()

    if (!(await checkUserCertification(medicine.item?.medicineType))) return
    // Only lines of one shop can share a consultation: shops 301, 301 and 302 end here with a
    // dialog.
    if (chosen.some(({shopId}) => shopId !== medicine.shopId)) {
      return showConfirmDialog(t('common.modal.tipTitle'), t('trade.cart.oneStore.prescription'))
    }
    const {isInternal} = await getShoppingMode()
    // The buyer may have gone elsewhere during the awaits above, and then no question must come
    // up.
    if (!(await isStillShown())) return
    setType(isInternal ? 'internal' : 'normal')
  })

  return {
    submit,
    isBusy: isChecking || isHandingOver,
    consent: {params: type && consultationOf(chosen, type), onClose: () => setType(undefined)},
  }
}

function consultationOf(lines: CartGoods[], type: ConsultationParams['type']): ConsultationParams {
  // `JSON.stringify` leaves out keys that are `undefined`, so a line without a `sku` is sent
  // without `generalCode`.
  const goods = lines.map(({shopSkuId, skuQty, sku, item}) => ({
    shopSkuId,
    purchaseQty: skuQty,
    generalCode: sku?.generalCode,
    isOTC: showOTC(item?.medicineType),
  }))
  return {shopSku: JSON.stringify(goods), type, alfrom: 'Cart'}
}
