/*
 * Lets the buyer tick a coupon, take back the ticked one, or turn a code into a new coupon. It
 * keeps no choice of its own: a press is reported through `onChoose`, the sheet closes, and the
 * ticks come back in with `available`. Its own state is the tab that is open. A code takes a
 * longer path: send, toast, close, and then a word to the checkout if the page is still there.
 */
import {useState} from 'react'
import {sortBy} from 'es-toolkit/array/sortBy'
import {Pressable, View} from 'react-native'
import type {OfferedCoupon} from '@/api/trade/checkout'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {CommonFlatList} from '@/components/common/common-flat-list'
import {NoData} from '@/components/common/no-data'
import {CouponItem} from '@/components/coupon/coupon-item'
import {ExchangeInput} from '@/components/coupon/exchange-input'
import {useStillShown} from '@/hooks/use-still-shown'
import {Checkbox} from '@/kit/checkbox'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import type {CouponChoice} from '../context'
import {Segments} from '../segments'
import {styles} from './style'

/** Whether another unpaid order holds the coupon. */
const isHeld = ({coupon}: OfferedCoupon) => coupon?.couponStatus === 'FREEZE'

interface Props {
  visible: boolean
  onClose: () => void
  available: OfferedCoupon[]
  /** Coupons whose conditions the order doesn't meet. */
  unavailable: OfferedCoupon[]
  onChoose: (choice: CouponChoice) => void
  /** Called after a code has become a coupon, which may be valid for this order. */
  onExchanged: () => void
}

export default function CouponSheet({available, unavailable, onChoose, onExchanged, ...sheet}: Props) {
  const [tab, setTab] = useState<'valid' | 'invalid'>('valid')
  const isAvailable = tab === 'valid'
  const isStillShown = useStillShown()

  // If `send` rejects, nothing below it runs: there is no toast, the sheet stays open, and the
  // rejection goes on to `ExchangeInput`.
  async function exchange(send: () => Promise<unknown>) {
    await send()
    // The toast calls `end` when it goes away, so the sheet closes after the message and not
    // beneath it.
    await new Promise<void>((end) => Toast.success(t('trade.preorder.couponSelectModal.exchangeSuccessful'), 1, end))
    sheet.onClose()
    if (await isStillShown()) onExchanged() // A buyer who has left may be about to order something else.
  }
  function choose(coupon: OfferedCoupon) {
    // A press on the ticked coupon means that the buyer wants none. `forceUnuse` has to go with
    // it, or else the backend could choose a coupon by itself again.
    onChoose(coupon.checked ? {coupon: null, forceUnuse: true} : {coupon, forceUnuse: false})
    sheet.onClose()
  }
  // `sortBy` puts false before true and is stable, so held coupons move to the end and the rest
  // keep their order. The list's `key` mounts a new list for each tab, which therefore doesn't
  // inherit the other's scroll position.
  return (
    <BottomSheet
      {...sheet}
      title={t('trade.preorder.couponSelectModal.title')}
      useScrollView={false}
      bodyStyle={styles.sheet}
    >
      <View style={styles.top}>
        <ExchangeInput onExchange={exchange} />
        <Segments
          tabs={[
            {title: t('trade.preorder.couponSelectModal.tab.canUse'), type: 'valid'},
            {title: t('trade.preorder.couponSelectModal.tab.unsatified'), type: 'invalid'},
          ]}
          active={tab}
          onChange={setTab}
        />
      </View>
      <CommonFlatList
        key={tab}
        data={isAvailable ? sortBy(available, [isHeld]) : unavailable}
        keyExtractor={({coupon}) => String(coupon?.id)}
        renderItem={({item}) => <Row coupon={item} onChoose={isAvailable ? choose : undefined} />}
        ListEmptyComponent={<NoData kind="coupons" text={t('trade.preorder.couponSelectModal.noCouponTip')} />}
        contentContainerStyle={styles.coupons}
      />
    </BottomSheet>
  )
}

interface RowProps {
  coupon: OfferedCoupon
  /** Missing if the coupon can't be used. */
  onChoose: ((coupon: OfferedCoupon) => void) | undefined
}

function Row({coupon, onChoose}: RowProps) {
  // Undefined on the tab of unavailable coupons and for a held coupon. That one value turns off
  // both the press on the row and the checkbox.
  const choose = onChoose && !isHeld(coupon) ? () => onChoose(coupon) : undefined
  // The row takes presses as a larger target but is hidden from screen readers and the keyboard,
  // which get the checkbox with the coupon's name instead.
  return (
    <Pressable accessible={false} tabIndex={-1} style={styles.coupon} onPress={choose}>
      <CouponItem
        data={coupon}
        showReason={!onChoose}
        control={
          <Checkbox
            aria-label={coupon.coupon?.couponName ?? ''}
            checked={!!onChoose && !!coupon.checked}
            disabled={!choose}
            onChange={choose}
          />
        }
      />
    </Pressable>
  )
}
