/*
 * Shows the code for collecting an order in a dialog, as a barcode and as text, with the goods
 * above it and the order number below. It loads nothing itself: all it shows comes from the order
 * it is given.
 */
import {View} from 'react-native'
import type {TradeOrder} from '@/api/trade/order'
import {orderNameOf} from '@/components/order/order-name'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {KitBarcode} from '@/kit/barcode'
import {Modal} from '@/kit/modal'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  order: TradeOrder
  visible: boolean
  onClose: () => void
}

export function PickUpCode({order, ...frame}: Props) {
  const {orderCode, orderType, pickUpCode} = order
  // Changes only the tip under the code. The dialog's title is the same for cold orders, although
  // their button has a text of its own.
  const isCold = orderType === ORDER_DELIVERY_METHOD.cold
  return (
    <Modal {...frame} closable title={t('trade.order.displayWriteOffCode')} style={styles.codeBox}>
      <View style={styles.code}>
        <Text style={styles.codeGoods}>{orderNameOf(order)}</Text>
        <KitBarcode value={pickUpCode} />
        <Text numberOfLines={1} style={styles.codeText}>
          {pickUpCode}
        </Text>
        <Text style={styles.codeTip}>
          {t(isCold ? 'trade.payResult.ColdPleaseShowDeliveryCode' : 'trade.payResult.pleaseShowDeliveryCode')}
        </Text>
        <View style={styles.codeRow}>
          <Text style={styles.small}>{t('trade.payResult.orderNumber')}</Text>
          <Text style={styles.small}>{orderCode}</Text>
        </View>
      </View>
    </Modal>
  )
}
