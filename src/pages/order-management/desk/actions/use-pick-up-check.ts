/*
 * Asks for the customer's pick-up code and has the backend verify it. The returned function looks
 * the order up and opens a prompt; submitting it runs `check`, which looks the order up again
 * before it sends the code. An `AbortController` for each prompt tells `check` whether the staff
 * have closed it meanwhile.
 */
import {forSamePerson} from '@/api/changes'
import {verifyPickupCode} from '@/api/order-management/orders'
import {sendWith} from '@/api/request'
import {asOfNow} from '@/hooks/as-of-now'
import {useSendOnce} from '@/hooks/use-send-once'
import {Modal} from '@/kit/modal'
import {Toast} from '@/kit/toast'
import {recordNameOf} from '@/pages/order-management/shared/record-name'
import type {DeskOrder} from '@/pages/order-management/shared/search-desk'
import {tellStaff} from '@/pages/order-management/shared/tell-staff'
import {t} from '@/services/intl'
import type {Job} from './types'

const CODE = 'VERIFY_PICK_UP_CODE'

export function usePickUpCheck({change, findNewest}: Pick<Job, 'change' | 'findNewest'>) {
  const [check, , isStillShown] = useSendOnce(
    async (order: DeskOrder, pickupCode: string | undefined, close: () => void, whileOpen: AbortSignal) => {
      // The prompt stays open, so that the code can still be typed.
      if (!pickupCode) return Toast.info(t('orderManagement.pickUpCode.placeholder'))
      const send = asOfNow(() => verifyPickupCode({fulfilmentOrderId: order.id, pickupCode}))
      // Closing the prompt aborts this lookup. The resulting error is dropped, since the abort is
      // handled below; other errors still end the check.
      const look = sendWith({signal: whileOpen}, () => findNewest(CODE, order)).catch((error: unknown) => {
        if (!whileOpen.aborted) throw error
      })
      const isUnchanged = await forSamePerson(look) // Whoever signs in next reads nothing about the order.
      // The staff have closed the prompt, and may already have given the goods to the customer.
      if (whileOpen.aborted) return tellStaff('orderManagement.pickUpCode.unsent', order)
      // A changed order sends nothing, but the prompt closes all the same, as the desk is loading
      // again. If `change` fails, `close` isn't reached and the code can be submitted once more.
      if (isUnchanged) await change(CODE, send, 'orderManagement.pickUpCode.done')
      close()
    },
  )
  return async () => {
    const order = await findNewest(CODE)
    // The kind check also narrows the type: `check` takes a `DeskOrder`.
    if (order?.kind !== 'order' || !(await isStillShown())) return
    const prompt = new AbortController()
    const leave = () => prompt.abort()
    Modal.prompt({
      title: t('orderManagement.action.checkPickUpCode'),
      about: recordNameOf(order),
      input: ['code'],
      placeholder: [t('orderManagement.pickUpCode.placeholder')],
      maskClosable: true,
      onClose: leave,
      actions: [
        {
          cancel: true,
          // Aborts before closing, so that a running check already sees the prompt as left.
          onPress(close) {
            leave()
            close()
          },
        },
        {
          text: t('trade.asApply.submit'),
          confirm: true,
          onPress: (close, {code}) => check(order, code, close, prompt.signal),
        },
      ],
    })
  }
}
