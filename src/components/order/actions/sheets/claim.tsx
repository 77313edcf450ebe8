import {View} from 'react-native'
import type {TradeOrder} from '@/api/trade/order'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {Radio} from '@/kit/radio'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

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
  const choose = (asType: string) => {
    frame.onClose()
    if (lines.length > 1) NavigationService.navigate('SelectASItem', {tradeOrderId, asType})
    else NavigationService.navigate('AsApply', {tradeOrderId, asType, tradeOrderLineId: lines.map(({id}) => id).join()})
  }
  return (
    <BottomSheet {...frame} title={t('trade.order.aftersaleType')} style={styles.low}>
      <View role="radiogroup" aria-label={t('trade.order.aftersaleType')}>
        {claims
          .filter(({asType}) => availableReverseTypes?.includes(asType))
          .map(({asType, text}) => (
            <Radio.RadioItem key={asType} value={asType} onChange={() => choose(asType)}>
              {t(text)}
            </Radio.RadioItem>
          ))}
      </View>
    </BottomSheet>
  )
}
