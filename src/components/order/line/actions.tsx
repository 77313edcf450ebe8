import {View} from 'react-native'
import type {TradeOrderLine} from '@/api/trade/order'
import type {Source} from '@/components/order/actions/types'
import {Button} from '@/kit/button'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

interface Props {
  orderId: number
  line: TradeOrderLine
  source: Source
}

/** What the buyer can do with one line alone, in the backend's order. */
export function OrderLineActions({orderId, line: {id, operationList}, source}: Props) {
  const buttons = (operationList ?? []).flatMap(({operation}) => {
    if (operation === 'buyerApplyReverse') {
      const claim = () => NavigationService.navigate('AsApply', {tradeOrderId: orderId, tradeOrderLineId: String(id)})
      return {text: t('trade.asApply.appleAfterSales'), onPress: claim}
    }
    if (operation === 'checkCouponCode' && source === 'detail') {
      return {
        text: t('trade.order.actions.checkCoupon'),
        onPress: () => NavigationService.navigate('Vouchers', {orderId}),
      }
    }
    return []
  })
  if (!buttons.length) return null
  return (
    <View style={styles.actions}>
      {buttons.map(({text, onPress}) => (
        <Button key={text} size="small" capsule style={styles.button} textStyle={styles.buttonText} onPress={onPress}>
          {text}
        </Button>
      ))}
    </View>
  )
}
