import type {TradeOrder} from '@/api/trade/order'
import {ChoiceSheet} from '@/components/order/choice-sheet'
import {APPLY_TYPE} from '@/constants/after-sales'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

interface Props {
  order: TradeOrder
  visible: boolean
  onClose: () => void
}

/** Which kind of after-sale is it to be? Of several lines the buyer then chooses some. */
export function ClaimSheet({order, ...frame}: Props) {
  const {id: tradeOrderId, availableReverseTypes, tradeOrderLineList} = order
  const lines = tradeOrderLineList ?? []
  const claim = (asType: string) => {
    if (lines.length > 1) NavigationService.navigate('SelectASItem', {tradeOrderId, asType})
    else NavigationService.navigate('AsApply', {tradeOrderId, asType, tradeOrderLineId: lines.map(({id}) => id).join()})
  }
  const offered = Object.entries(APPLY_TYPE).filter(([asType]) => availableReverseTypes?.includes(asType))
  return (
    <ChoiceSheet
      {...frame}
      title={t('trade.order.aftersaleType')}
      choices={offered.map(([asType, text]) => ({text: t(text), onPress: () => claim(asType)}))}
    />
  )
}
