import type {TradeOrder, TradeOrderLine} from '@/api/trade/order'
import {ChoiceSheet} from '@/components/order/choice-sheet'
import {APPLY_TYPE} from '@/constants/after-sales'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

interface Props {
  order: TradeOrder
  /** Limits the claim to this line. */
  line?: TradeOrderLine
  visible: boolean
  onClose: () => void
}

/** The kinds of after-sale that the buyer can choose from. */
export function claimTypesOf(order: TradeOrder, line?: TradeOrderLine) {
  const types = line?.availableReverseTypes ?? order.availableReverseTypes
  return Object.entries(APPLY_TYPE).filter(([asType]) => types?.includes(asType))
}

/** Asks for the kind of after-sale. If there are several lines, the next page asks for which of them. */
export function ClaimSheet({order, line, ...frame}: Props) {
  const {id: tradeOrderId, tradeOrderLineList} = order
  const lines = line ? [line] : (tradeOrderLineList ?? [])
  const claim = (asType: string) => {
    if (lines.length > 1) NavigationService.navigate('SelectASItem', {tradeOrderId, asType})
    else NavigationService.navigate('AsApply', {tradeOrderId, asType, tradeOrderLineId: lines.map(({id}) => id).join()})
  }
  return (
    <ChoiceSheet
      {...frame}
      title={t('trade.order.aftersaleType')}
      choices={claimTypesOf(order, line).map(([asType, text]) => ({text: t(text), onPress: () => claim(asType)}))}
    />
  )
}
