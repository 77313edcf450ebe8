import type {TradeOrder, TradeOrderLine} from '@/api/trade/order'
import {ChoiceSheet} from '@/components/order/choice-sheet'
import {APPLY_TYPE} from '@/constants/after-sales'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

interface Props {
  order: TradeOrder
  /** Only this one of its lines. */
  line?: TradeOrderLine
  visible: boolean
  onClose: () => void
}

/** Which kind of after-sale is it to be? Of several lines the buyer then chooses some. */
export function ClaimSheet({order, line, ...frame}: Props) {
  const {id: tradeOrderId, tradeOrderLineList} = order
  const lines = line ? [line] : (tradeOrderLineList ?? [])
  const types = line?.availableReverseTypes ?? order.availableReverseTypes
  const claim = (asType: string) => {
    if (lines.length > 1) NavigationService.navigate('SelectASItem', {tradeOrderId, asType})
    else NavigationService.navigate('AsApply', {tradeOrderId, asType, tradeOrderLineId: lines.map(({id}) => id).join()})
  }
  const offered = Object.entries(APPLY_TYPE).filter(([asType]) => types?.includes(asType))
  return (
    <ChoiceSheet
      {...frame}
      title={t('trade.order.aftersaleType')}
      choices={offered.map(([asType, text]) => ({text: t(text), onPress: () => claim(asType)}))}
    />
  )
}
