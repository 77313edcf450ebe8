/*
 * Asks the buyer to confirm a payment or a cancellation that concerns all orders of a contract,
 * and lists these orders with their amounts. `together` selects the texts and what the confirm
 * button does, while `contract` supplies the list and the total. Confirming hands over to
 * `pay.order` or `cancelContract`, both called with the one order from which the sheet was opened.
 */
import {View} from 'react-native'
import type {TradeOrder} from '@/api/trade/order'
import type {ContractToPay} from '@/api/trade/payment'
import {BarButton} from '@/components/common/bottom-bar'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {SheetButtons} from '@/components/common/bottom-sheet/buttons'
import {ProductImage} from '@/components/common/product-image'
import {cancelContract} from '@/components/order/actions/change'
import * as pay from '@/components/order/actions/pay'
import type {Job} from '@/components/order/actions/types'
import {dueOf} from '@/components/order/payment-state'
import {useSendOnce} from '@/hooks/use-send-once'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatPrice} from '@/utils/price'
import {styles} from './style'

interface Props extends Pick<Job, 'order' | 'refreshData'> {
  together: 'pay' | 'cancel'
  contract: ContractToPay | null
  /**
   * Called when the buyer confirms a payment, not when the sheet opens, so the signal is requested
   * at the moment the payment starts.
   */
  untilChange: () => AbortSignal
  visible: boolean
  onClose: () => void
}

/** Orders that were placed at once in several shops can only be paid or cancelled together. */
export function TogetherSheet({together, contract, order, refreshData, untilChange, ...frame}: Props) {
  // A null contract counts as one without orders: the list and the total are left out, but the
  // title and both buttons stay.
  const {tradeOrderList, needPayAmt} = contract ?? {}
  const orders = tradeOrderList ?? []
  const {onClose} = frame
  const isPayment = together === 'pay'
  // The two branches close the sheet at different moments. A payment closes it first and then goes
  // on without it. A cancellation keeps it open until `cancelContract` is done, and if that call
  // rejects, `onClose` isn't reached and the sheet stays.
  const [confirm, isBusy] = useSendOnce(async () => {
    if (isPayment) {
      onClose()
      await pay.order({order, signal: untilChange()})
    } else {
      await cancelContract({order, refreshData})
      onClose()
    }
  })
  const buttons = (
    <SheetButtons>
      <BarButton type="default" onPress={onClose}>
        {t('trade.order.thinkAgain')}
      </BarButton>
      <BarButton loading={isBusy} onPress={confirm}>
        {t(isPayment ? 'trade.order.consolidatedPayment' : 'trade.order.MergeCancel')}
      </BarButton>
    </SheetButtons>
  )
  return (
    <BottomSheet
      {...frame}
      title={t(isPayment ? 'trade.order.relatedOrdersPaidTogether' : 'trade.order.relatedOrdersCanceled')}
      footerProps={{renderFooter: () => buttons}}
    >
      {orders.length > 0 && (
        <View style={styles.orders}>
          {!isPayment && <Text style={styles.question}>{t('trade.order.mergeCancelTip', {count: orders.length})}</Text>}
          {orders.map((one) => (
            <OneOrder key={one.id} order={one} />
          ))}
          <Text style={styles.total}>
            {t('trade.order.ActualAmountPaid')}: <Text style={styles.sum}>{formatPrice({price: needPayAmt})}</Text>
          </Text>
        </View>
      )}
    </BottomSheet>
  )
}

/**
 * With four lines there are four pictures and no dots. With six there are four pictures, and "..."
 * stands for the other two.
 */
const MAX_PICTURES = 4

/**
 * The amount here is what `dueOf` gives for this order alone, whereas the sheet's total is the
 * contract's `needPayAmt` and isn't added up from these. A missing count shows as "-", but a count
 * of 0 stays 0.
 */
function OneOrder({order}: {order: TradeOrder}) {
  const {shop, orderCode, tradeOrderLineList, skuTotalCount} = order
  const lines = tradeOrderLineList ?? []
  return (
    <View style={styles.order}>
      <Text numberOfLines={1} style={styles.shop}>
        {shop?.shopName}
      </Text>
      <Text style={styles.small}>
        {t('trade.pay.orderNumber')}: {orderCode}
      </Text>
      <View style={styles.pictures}>
        {lines.slice(0, MAX_PICTURES).map(({id, shopSku}) => (
          <ProductImage key={id} src={shopSku?.image ?? ''} size={60} />
        ))}
        {lines.length > MAX_PICTURES && <Text>...</Text>}
      </View>
      <View style={styles.ends}>
        <Text style={styles.small}>{t('trade.order.Total', {total: skuTotalCount ?? '-'})}</Text>
        <Text style={styles.amount}>
          {t('trade.order.totalSummary')}: {formatPrice({price: dueOf(order)})}
        </Text>
      </View>
    </View>
  )
}
