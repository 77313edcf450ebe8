import {verifyPickupCode} from '@/api/order-management/orders'
import type {OmsOrder} from '@/api/order-management/orders'
import {useSendOnce} from '@/hooks/use-send-once'
import {Modal} from '@/kit/modal'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'

/** Asks for the buyer's code, until it is right or the staff give up. */
export function usePickUpCheck({id}: OmsOrder) {
  const [check] = useSendOnce(async (pickupCode: string | undefined, close: () => void) => {
    if (!pickupCode) return Toast.info(t('orderManagement.pickUpCode.placeholder'))
    await verifyPickupCode({fulfilmentOrderId: id, pickupCode})
    Toast.info(t('orderManagement.pickUpCode.done'))
    close()
  })
  return () => {
    Modal.prompt({
      title: t('orderManagement.action.checkPickUpCode'),
      input: ['code'],
      placeholder: [t('orderManagement.pickUpCode.placeholder')],
      maskClosable: true,
      actions: [
        {cancel: true, onPress: (close) => close()},
        {text: t('trade.asApply.submit'), confirm: true, onPress: (close, {code}) => void check(code, close)},
      ],
    })
  }
}
