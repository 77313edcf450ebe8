import {verifyPickupCode} from '@/api/order-management/orders'
import type {Id} from '@/api/types'
import {useSendOnce} from '@/hooks/use-send-once'
import {Modal} from '@/kit/modal'
import {Toast} from '@/kit/toast'
import {tellDone, useOfferedOnce} from '@/pages/order-management/shared/find-order'
import {recordNameOf} from '@/pages/order-management/shared/record-name'
import {t} from '@/services/intl'
import {deskPlaceOf} from './order-at-desk'
import type {OrderAtDesk} from './order-at-desk'
import type {Change} from './types'

export function usePickUpCheck(place: OrderAtDesk, change: Change) {
  const handOutOnce = useOfferedOnce('VERIFY_PICK_UP_CODE', place.order.id, deskPlaceOf(place))
  const [check] = useSendOnce(async (id: Id<'order'>, pickupCode: string | undefined, close: () => void) => {
    if (!pickupCode) return Toast.info(t('orderManagement.pickUpCode.placeholder'))
    await change(handOutOnce(() => verifyPickupCode({fulfilmentOrderId: id, pickupCode})))
    tellDone('orderManagement.pickUpCode.done', place.order)
    close()
  })
  return (id: Id<'order'>) => {
    Modal.prompt({
      title: t('orderManagement.action.checkPickUpCode'),
      about: recordNameOf(place.order),
      input: ['code'],
      placeholder: [t('orderManagement.pickUpCode.placeholder')],
      maskClosable: true,
      actions: [
        {cancel: true, onPress: (close) => close()},
        {text: t('trade.asApply.submit'), confirm: true, onPress: (close, {code}) => check(id, code, close)},
      ],
    })
  }
}
