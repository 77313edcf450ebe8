/*
 * Shows the link of a payment as a code for another phone to scan, and checks on request whether
 * the payment has arrived. The check reads the orders afresh, and only if they are all paid does
 * it close the sheet and pass on to the result. Otherwise the sheet stays open for another try.
 */
import {View} from 'react-native'
import {postApiTradeOrderDetail} from '@/api/trade/order'
import type {TradeOrder} from '@/api/trade/order'
import type {CashierChannel} from '@/api/trade/payment'
import {Money} from '@/components/common/money'
import {paymentStateOf} from '@/components/order/payment-state'
import {useSendOnce} from '@/hooks/use-send-once'
import {KitBarcode} from '@/kit/barcode'
import {Button} from '@/kit/button'
import {Modal} from '@/kit/modal'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {readJson} from '@/utils/json'
import {styles} from './style'
import {TimeLeft} from './time-left'

interface Props {
  link: string
  amount: CashierChannel['payAmount']
  /** The time until the order is cancelled. */
  seconds: number | null | undefined
  /** A JSON list. */
  orderIds: string | undefined
  onPaid: () => unknown
  onClose: () => void
}

/** The code expires this much earlier than the order. */
const RESERVE_S = 30 * 60

/** A presale whose deposit is paid waits for its balance. If `notFirstTime` is true, the code is for the balance. */
const isPaid = (order: TradeOrder) =>
  paymentStateOf(order) === 'paid' || (order.displayStatus === 'PENDING_BALANCE' && !order.notFirstTime)

export default function ScanCode({link, amount, seconds, orderIds, onPaid, onClose}: Props) {
  const [check, isChecking] = useSendOnce(async () => {
    const ids = readJson<number[]>(orderIds, [])
    // The orders are asked for at the same time, so "[7,8]" sends two requests. If one fails, the
    // check ends there and the sheet stays.
    const orders = await Promise.all(ids.map((tradeOrderId) => postApiTradeOrderDetail({tradeOrderId})))
    // An order without an answer counts as unpaid.
    const arePaid = orders.every((order) => order && isPaid(order))
    if (!arePaid) return Toast.info(t('trade.pay.scan.unpaid'))
    // The sheet goes first, because `onPaid` may replace the page below it.
    onClose()
    await onPaid()
  })
  // A press beside the panel doesn't close it, so the code isn't lost by accident. With 5400
  // seconds left for the order the countdown starts at 3600; with 1200 it gets 0 and shows
  // nothing.
  return (
    <Modal
      visible
      closable
      maskClosable={false}
      title={t('trade.pay.scan.showCode')}
      onClose={onClose}
      style={styles.scanPanel}
    >
      <KitBarcode value={link} size={250} wrapperStyle={styles.scanCode} />
      <View style={styles.scanFoot}>
        <View style={styles.scanRow}>
          <Money amount={amount} size={24} sideSize={14} />
          <Button type="primary" size="small" capsule loading={isChecking} onPress={check}>
            {t('trade.pay.scan.check')}
          </Button>
        </View>
        <TimeLeft seconds={Math.max(0, (seconds ?? 0) - RESERVE_S)} />
      </View>
    </Modal>
  )
}
