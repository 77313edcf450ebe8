/*
 * Lets the buyer choose a way to pay and starts the payment, once the cashier has at least one
 * channel. The choice is worked out on each render from the last pressed row and the current
 * channels, and it sets the amount as well as the code that the button hands to `usePay`. For a
 * code to scan, `usePay` answers with a link in `scanCode`, and the sheet stays up as long as that
 * link is set. The page's own `cashier` object ends the time and shows the result.
 */
import {useState} from 'react'
import {View} from 'react-native'
import type {CashierChannel, CashierDetail} from '@/api/trade/payment'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {Icon} from '@/components/common/icon'
import {laterSheet} from '@/components/common/later-sheet'
import {Money} from '@/components/common/money'
import {Section, Sections} from '@/components/common/section'
import {PAY_CHANNEL_NAME} from '@/constants/payment'
import type {useStillShown} from '@/hooks/use-still-shown'
import {useSettled} from '@/kit/use-settled'
import {t} from '@/services/intl'
import type {CashierParams} from '@/services/payment'
import {formatPrice} from '@/utils/price'
import {ChannelRow} from './channel-row'
import {rowsOf, SCAN_CODE} from './channels'
import {styles} from './style'
import {TimeLeft} from './time-left'
import type {useCashier} from './use-cashier'
import {usePay} from './use-pay'

const ScanCode = laterSheet(() => import('./scan-code'))

interface Props {
  detail: CashierDetail
  /** There is at least one. */
  channels: CashierChannel[]
  /**
   * Route parameters, any of which may be missing. `tradeOrderIdList` goes on to the sheet as the
   * text it arrived as.
   */
  order: Partial<CashierParams>
  /**
   * The page's own instance. A second call of `useCashier` here would keep a separate end of time,
   * which the page wouldn't notice.
   */
  cashier: ReturnType<typeof useCashier>
  /**
   * It comes from `useLeaveQuestion`, so it also waits while the buyer is being asked whether to
   * leave.
   */
  isStillShown: ReturnType<typeof useStillShown>
}

export function Counter({detail, channels, order, cashier, isStillShown}: Props) {
  // Holds the code and not the channel, so the choice outlives a reload, which brings new objects
  // and perhaps another amount.
  const [pressed, setPressed] = useState<string>()
  // The order of fallbacks matters below. With A, B and the code to scan on offer, the code is
  // chosen at first and B after a press on B. If a reload then drops B, the choice falls back to
  // the code.
  const codeToScan = channels.find(({payProductCode}) => payProductCode === SCAN_CODE)
  // Staff don't pay for a customer's order with their own wallet.
  const chosen = channels.find(({payProductCode}) => payProductCode === pressed) ?? codeToScan ?? channels[0]
  const {payProductCode: code = '', payAmount: amount} = chosen!
  const {pay, isPaying, scanCode, closeScanCode} = usePay(order, cashier, isStillShown)
  const hasSettled = useSettled(true) // The button to place the order was in the same place.

  // Both sections form one radio group, because their rows compare themselves with the same
  // `code`. Only the countdown here ends the cashier; the one in the sheet has no `onEnd`.
  return (
    <>
      <Sections role="radiogroup" aria-label={t('trade.order.payMethod')}>
        <View style={styles.amount}>
          <Money amount={amount} size={36} sideSize={16} />
          <TimeLeft seconds={detail.expireDuration} onEnd={cashier.end} />
        </View>
        <Section>
          {rowsOf(channels).map((row) => (
            <ChannelRow
              key={row.code}
              name={t(PAY_CHANNEL_NAME[row.code])}
              icon={!!row.icon && <Icon type={row.icon} size={24} />}
              isChosen={row.code === code}
              onPress={() => setPressed(row.code)}
            />
          ))}
        </Section>
        {!!codeToScan && (
          <Section>
            <ChannelRow
              name={t('trade.pay.scan.showCode')}
              icon={
                <View style={styles.scanIcon}>
                  <Icon type="qr-code" size={20} color="#fff" />
                </View>
              }
              isChosen={code === SCAN_CODE}
              onPress={() => setPressed(SCAN_CODE)}
            />
          </Section>
        )}
      </Sections>
      <BottomBar>
        <BarButton disabled={!hasSettled} aria-busy={!hasSettled} loading={isPaying} onPress={() => pay(code)}>
          {t('trade.pay.confirmPay', {amount: formatPrice({price: amount})})}
        </BarButton>
      </BottomBar>
      {!!scanCode && (
        <ScanCode
          link={scanCode}
          amount={amount}
          seconds={detail.expireDuration}
          orderIds={order.tradeOrderIdList}
          onPaid={cashier.showResult}
          onClose={closeScanCode}
        />
      )}
    </>
  )
}
