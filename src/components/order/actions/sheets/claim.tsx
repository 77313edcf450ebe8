/*
 * Lets the buyer pick a kind of after-sale for an order or for one line of it, and passes the
 * picked kind to `openClaim`.
 */
import type {TradeOrder, TradeOrderLine} from '@/api/trade/order'
import {claimTypesOf, openClaim} from '@/components/order/actions/claims'
import {ChoiceSheet} from '@/components/order/choice-sheet'
import {nameGoods, orderNameOf} from '@/components/order/order-name'
import {t} from '@/services/intl'

interface Props {
  order: TradeOrder
  /** Limits the claim to this line. */
  line?: TradeOrderLine
  visible: boolean
  onClose: () => void
}

/** Asks for the kind of after-sale. */
export const ClaimSheet = ({order, line, ...frame}: Props) => (
  <ChoiceSheet
    {...frame}
    title={t('trade.order.aftersaleType')}
    about={line ? nameGoods([line]) : orderNameOf(order)}
    choices={claimTypesOf(order, line).map(([asType, text]) => ({
      text: t(text),
      // Only the text is translated. The kind itself goes on unchanged, with the line if there is
      // one.
      onPress: () => openClaim(order, line, asType),
    }))}
  />
)
