import {View} from 'react-native'
import type {TradeOrderLine} from '@/api/trade/order'
import {Button} from '@/kit/button'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

interface Props {
  orderId: number
  line: TradeOrderLine
  source: 'manage' | 'detail' | 'confirmation'
}

const look = {size: 'small', capsule: true, style: styles.button, textStyle: styles.buttonText} as const

/** What the buyer can do with one line alone. */
export function OrderLineActions({orderId, line: {id, operationList}, source}: Props) {
  const offers = new Set(operationList?.map(({operation}) => operation))
  const canReturn = offers.has('buyerApplyReverse')
  const hasCodes = offers.has('checkCouponCode') && source === 'detail'
  if (!canReturn && !hasCodes) return null
  return (
    <View style={styles.actions}>
      {canReturn && (
        <Button
          {...look}
          onPress={() => NavigationService.navigate('AsApply', {tradeOrderId: orderId, tradeOrderLineId: String(id)})}
        >
          {t('trade.asApply.appleAfterSales')}
        </Button>
      )}
      {hasCodes && (
        <Button {...look} onPress={() => NavigationService.navigate('Vouchers', {orderId})}>
          {t('trade.order.actions.checkCoupon')}
        </Button>
      )}
    </View>
  )
}
