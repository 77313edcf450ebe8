import {useRef} from 'react'
import {useStillShown} from '@/hooks/use-still-shown'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useShoppingMode} from '@/services/shopping-mode'
import {backendNow} from '@/utils/clock'
import {showConfirmDialog} from '@/utils/dialogs'
import {daysText} from './time-left'

const MINUTE = 60_000

/** Asks whoever goes back whether they want to leave without having paid. */
export function useLeaveQuestion(closesAt: number | undefined) {
  const {customerId} = useShoppingMode()
  const isPageShown = useStillShown()
  const answered = useRef<Promise<void>>(undefined)

  function leave() {
    const timeLeft = closesAt ? closesAt - backendNow() : 30 * MINUTE
    const expireDuration = Math.max(1, Math.round(timeLeft / MINUTE))
    const text = daysText(timeLeft) ?? t('trade.pay.confirmContent', {expireDuration})
    const forStaff = customerId ? `\n${t('trade.pay.waitsForCustomer')}` : ''
    answered.current = new Promise((stay) =>
      showConfirmDialog(t('trade.pay.confirmTitle'), text + forStaff, stay, {
        okText: t('trade.pay.cancelModal.onText'),
        isOkFilled: true,
        cancelText: t('trade.pay.leave'),
        onCancel() {
          NavigationService.goBack()
          stay()
        },
        onClose: stay,
      }),
    )
  }
  /** Waits for the answer, if the buyer is being asked. No wallet opens over the question. */
  async function isStillShown(afterMs?: number) {
    await answered.current
    return isPageShown(afterMs)
  }
  return {leave, isStillShown}
}
