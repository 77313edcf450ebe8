import {View} from 'react-native'
import type {TradeOrder, TradeOrderLine} from '@/api/trade/order'
import {ClaimSheet, claimTypesOf} from '@/components/order/actions/sheets/claim'
import type {Source} from '@/components/order/actions/types'
import {useSheet} from '@/hooks/use-sheet'
import {Button} from '@/kit/button'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

interface Props {
  order: TradeOrder
  line: TradeOrderLine
  source: Source
}

export function OrderLineActions({order, line, source}: Props) {
  const {key, open, ...frame} = useSheet()
  const buttons = (line.operationList ?? []).flatMap(({operation}) => {
    if (operation === 'buyerApplyReverse') {
      const text = t('trade.asApply.appleAfterSales')
      if (claimTypesOf(order, line).length) return {text, onPress: open}
      // The backend then chooses the kind of after-sale.
      const params = {tradeOrderId: order.id, tradeOrderLineId: String(line.id)}
      return {text, onPress: () => NavigationService.navigate('AsApply', params)}
    }
    if (operation === 'checkCouponCode' && source === 'detail') {
      return {
        text: t('trade.order.actions.checkCoupon'),
        onPress: () => NavigationService.navigate('Vouchers', {orderId: order.id}),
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
      {key > 0 && <ClaimSheet key={key} {...frame} order={order} line={line} />}
    </View>
  )
}
