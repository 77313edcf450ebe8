/*
 * Shows the amount due beside the order button, both fed by the checkout context, and hands each
 * press to `useSubmit`. The button is disabled while a new answer is awaited, since the sum may
 * still change.
 */
import type {ReactNode} from 'react'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {t} from '@/services/intl'
import {formatPriceNumber} from '@/utils/price'
import {useCheckout} from '../context'
import {useSubmit} from './use-submit'

interface Props {
  isRendering: boolean
  /** The buyer has accepted whatever must be. */
  isAgreed: boolean
  above: ReactNode
}

/** What is due now, and the button that orders. */
export function Footer({isRendering, isAgreed, above}: Props) {
  const checkout = useCheckout()
  const {contract, visible, answer} = checkout
  const [submit, isSubmitting] = useSubmit(checkout)
  // Both flags of the answer must hold. If `buyCanBuyTO` is absent the result is undefined, and
  // the button stays disabled.
  const canBuy = visible.canOrder && answer.buyCanBuyTO?.canBuy
  return (
    <BottomBar above={above} summary={formatPriceNumber({price: contract.needPayAmt})}>
      <BarButton disabled={!canBuy || !isAgreed || isRendering} loading={isSubmitting} onPress={submit}>
        {t('trade.preorder.footer.submitOrderBtn')}
      </BarButton>
    </BottomBar>
  )
}
