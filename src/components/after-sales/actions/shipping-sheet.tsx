/*
 * Lets the buyer choose how to send goods back: on their own, or with a pickup at the door. Each
 * choice opens a page of its own with the after-sale's id.
 */
import type {ReverseTradeOrder} from '@/api/trade/after-sales'
import {ChoiceSheet} from '@/components/order/choice-sheet'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {afterSaleNameOf} from '../after-sale-name'

/**
 * The sheet keeps no state: `visible` and `onClose` pass through `frame` to `ChoiceSheet`, so the
 * owner opens and closes it.
 */
interface Props {
  afterSale: ReverseTradeOrder
  visible: boolean
  onClose: () => void
}

export function ReturnShippingSelect({afterSale, ...frame}: Props) {
  const {id, reverseTradeOrderCode} = afterSale
  const send = () => NavigationService.navigate('ReturnDelivery', {roid: id})
  // The code is left out when it is empty, so the page never gets a null for it.
  const bookPickup = () =>
    NavigationService.navigate('SFDoorToDoor', {
      reverseOrderId: id,
      ...(reverseTradeOrderCode && {reverseTradeOrderCode}),
    })
  return (
    <ChoiceSheet
      {...frame}
      title={t('trade.order.selectShippingMethod')}
      about={afterSaleNameOf(afterSale)}
      choices={[
        {text: t('trade.afterSales.sendItBackYourself'), onPress: send},
        {text: t('trade.afterSales.sfDoorToDoor'), onPress: bookPickup},
      ]}
    />
  )
}
