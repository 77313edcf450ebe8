import {useRef} from 'react'
import {useUntilChange} from '@/components/order/use-until-change'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useStillShown} from '@/hooks/use-still-shown'
import {useBackKey} from '@/kit/overlay/use-back-key'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useShoppingMode} from '@/services/shopping-mode'
import {backendNow} from '@/utils/clock'
import {showConfirmDialog} from '@/utils/dialogs'
import {daysText} from './time-left'

const MINUTE = 60_000

/** While `mayPay` is true, whoever goes back is asked whether they want to leave without having paid. */
export function useLeaveQuestion(mayPay: boolean, closesAt: number | undefined) {
  const {customerId} = useShoppingMode()
  const isPageShown = useStillShown()
  const isStaying = useRef<Promise<boolean>>(undefined)
  const untilChange = useUntilChange(mayPay)

  useBackKey(() => {
    const timeLeft = closesAt ? closesAt - backendNow() : 30 * MINUTE
    const expireDuration = Math.max(1, Math.round(timeLeft / MINUTE))
    const text = daysText(timeLeft) ?? t('trade.pay.confirmContent', {expireDuration})
    const forStaff = customerId ? `\n${t('trade.pay.waitsForCustomer')}` : ''
    isStaying.current = new Promise((answer) => {
      const stay = () => answer(true)
      const close = showConfirmDialog(t('trade.pay.confirmTitle'), text + forStaff, stay, {
        okText: t('trade.pay.cancelModal.onText'),
        isOkFilled: true,
        cancelText: t('trade.pay.leave'),
        onCancel: NavigationService.goBack,
        onClose: stay,
      })
      // Once there is nothing to pay any more, nobody is asked, and no wallet opens.
      untilChange().addEventListener('abort', () => {
        close()
        answer(false)
        isStaying.current = undefined
      })
    })
  }, mayPay)

  /** Waits for the answer, if the buyer is being asked. No wallet opens over the question, or once `mayPay` is false. */
  return usePersistFn(async (afterMs?: number) => mayPay && (await isStaying.current) !== false && isPageShown(afterMs))
}
