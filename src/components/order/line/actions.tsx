/*
 * Turns a line's operation list into small buttons below the line. Two operations have a button
 * here: the after-sale claim and, with the source "detail", the coupon codes. The claim opens the
 * sheet if `claimTypesOf` finds types to choose from, and otherwise goes straight on through
 * `openClaim`.
 */
import {View} from 'react-native'
import type {TradeOrder, TradeOrderLine} from '@/api/trade/order'
import {claimTypesOf, openClaim} from '@/components/order/actions/claims'
import {ClaimSheet} from '@/components/order/actions/sheets/claim'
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
  // A medical insurance takes its money back only for the whole order.
  const claimed = order.medicalInsuranceOrderPay ? undefined : line
  // An operation that returns an empty array leaves no trace in the result. The text of a button
  // is also its React key, so a list must name an operation only once.
  const buttons = (line.operationList ?? []).flatMap(({operation}) => {
    if (operation === 'buyerApplyReverse') {
      const text = t('trade.asApply.appleAfterSales')
      return {text, onPress: claimTypesOf(order, claimed).length ? open : () => openClaim(order, claimed)}
    }
    if (operation === 'checkCouponCode' && source === 'detail') {
      return {
        text: t('trade.order.actions.checkCoupon'),
        // The page gets the id of the whole order, not of this line.
        onPress: () => NavigationService.navigate('Vouchers', {orderId: order.id}),
      }
    }
    return []
  })
  // The hook above has to run before this return, since React needs the same hooks on each draw.
  if (!buttons.length) return null
  return (
    <View style={styles.actions}>
      {buttons.map(({text, onPress}) => (
        <Button key={text} size="small" capsule style={styles.button} textStyle={styles.buttonText} onPress={onPress}>
          {text}
        </Button>
      ))}
      {key > 0 && <ClaimSheet key={key} {...frame} order={order} line={claimed} />}
    </View>
  )
}
