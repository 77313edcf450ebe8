import {useRef} from 'react'
import {verifyPickupCode} from '@/api/order-management/orders'
import {mayBeDone} from '@/api/request'
import type {Id} from '@/api/types'
import {useSendOnce} from '@/hooks/use-send-once'
import {Modal} from '@/kit/modal'
import {Toast} from '@/kit/toast'
import {recordNameOf} from '@/pages/order-management/shared/record-name'
import {t} from '@/services/intl'
import type {Job} from './types'

const CODE = 'VERIFY_PICK_UP_CODE'

export function usePickUpCheck({change, findNewest}: Pick<Job, 'change' | 'findNewest'>) {
  /** The last answer was lost, so the order may have been handed out. */
  const isUnsure = useRef(false)
  const [check, , isStillShown] = useSendOnce(
    async (id: Id<'order'>, pickupCode: string | undefined, close: () => void) => {
      if (!pickupCode) return Toast.info(t('orderManagement.pickUpCode.placeholder'))
      if (isUnsure.current && !(await findNewest(CODE))) return close()
      const send = () =>
        verifyPickupCode({fulfilmentOrderId: id, pickupCode}).catch((error: unknown) => {
          isUnsure.current = mayBeDone(error)
          throw error
        })
      await change(CODE, send, 'orderManagement.pickUpCode.done')
      close()
    },
  )
  return async (id: Id<'order'>) => {
    const order = await findNewest(CODE)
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
