import {View} from 'react-native'
import type {ReverseTradeOrder} from '@/api/trade/after-sales'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {Radio} from '@/kit/radio'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

interface Props {
  afterSale: ReverseTradeOrder
  visible: boolean
  onClose: () => void
}

/** Does the buyer send the goods back, or does a courier fetch them? */
export function ReturnShippingSelect({afterSale: {id, reverseTradeOrderCode}, ...frame}: Props) {
  const send = () => {
    frame.onClose()
    NavigationService.navigate('ReturnDelivery', {roid: id})
  }
  const bookPickup = () => {
    frame.onClose()
    NavigationService.navigate('SFDoorToDoor', {
      reverseOrderId: id,
      ...(reverseTradeOrderCode && {reverseTradeOrderCode}),
    })
  }
  const title = t('trade.order.selectShippingMethod')
  return (
    <BottomSheet {...frame} title={title} style={styles.low}>
      <View role="radiogroup" aria-label={title}>
        <Radio.RadioItem onChange={send}>{t('trade.afterSales.sendItBackYourself')}</Radio.RadioItem>
        <Radio.RadioItem onChange={bookPickup}>{t('trade.afterSales.sfDoorToDoor')}</Radio.RadioItem>
      </View>
    </BottomSheet>
  )
}
