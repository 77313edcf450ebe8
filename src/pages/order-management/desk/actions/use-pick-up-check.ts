import {verifyPickupCode} from '@/api/order-management/orders'
import type {Id} from '@/api/types'
import {useSendOnce} from '@/hooks/use-send-once'
import {Modal} from '@/kit/modal'
import {Toast} from '@/kit/toast'
import {recordNameOf} from '@/pages/order-management/shared/record-name'
import {t} from '@/services/intl'
import type {Job} from './types'

export function usePickUpCheck({change, findNewest}: Pick<Job, 'change' | 'findNewest'>) {
  const [check, , isStillShown] = useSendOnce(
    async (id: Id<'order'>, pickupCode: string | undefined, close: () => void) => {
      if (!pickupCode) return Toast.info(t('orderManagement.pickUpCode.placeholder'))
      const send = () => verifyPickupCode({fulfilmentOrderId: id, pickupCode})
      await change('VERIFY_PICK_UP_CODE', send, 'orderManagement.pickUpCode.done')
      close()
    },
  )
  return async (id: Id<'order'>) => {
    const order = await findNewest()
    if (!order || !(await isStillShown())) return
    Modal.prompt({
      title: t('orderManagement.action.checkPickUpCode'),
      about: recordNameOf(order),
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
