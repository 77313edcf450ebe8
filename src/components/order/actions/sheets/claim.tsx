import type {TradeOrder} from '@/api/trade/order'
import {ChoiceSheet} from '@/components/order/choice-sheet'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

const claims: {asType: string; text: MessageId}[] = [
  {asType: 'SALE_REFUND', text: 'trade.afterSales.refundOnly'},
  {asType: 'SALE_RETURN', text: 'trade.afterSales.returnRefund'},
  {asType: 'SALE_EXCHANGE', text: 'trade.afterSales.exchangeGoods'},
  {asType: 'SALE_CANCEL_BEFORE_SHIP', text: 'trade.afterSales.saleCancelBeforeDelivery'},
]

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
  const offered = claims.filter(({asType}) => availableReverseTypes?.includes(asType))
  return (
    <ChoiceSheet
      {...frame}
      title={t('trade.order.aftersaleType')}
      choices={offered.map(({asType, text}) => ({text: t(text), onPress: () => claim(asType)}))}
    />
  )
}
