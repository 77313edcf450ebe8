/*
 * Shows offers in a bottom sheet and keeps the received ones in view while the offers load again.
 * `CouponList` draws the frame and the button for all coupons, and hands the remaining props to
 * `Rows`, which holds the received coupons in its state. Each item reports back to `Rows`: a
 * success is kept and followed by a refresh, a failure hides the sheet.
 */
import {useCallback} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import type {MemberCoupon} from '@/api/coupon'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {CommonFlatList} from '@/components/common/common-flat-list'
import {NoData} from '@/components/common/no-data'
import {Touchable} from '@/components/common/touchable'
import {CouponItem} from '@/components/coupon/coupon-item'
import {useReceived} from '@/components/coupon/received'
import {useSendOnce} from '@/hooks/use-send-once'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface RowsProps {
  /** This must stay the same array until the coupons are loaded again. */
  coupons: readonly MemberCoupon[]
  /**
   * Called when the user closes the sheet, and also when a single coupon can't be received.
   */
  onHide: () => void
  onRefresh?: () => void
}

interface Props extends RowsProps {
  visible: boolean
  /** Without this the sheet has no button that receives all coupons. */
  onReceiveAll?: (() => unknown) | undefined
  /**
   * Changes only the title.
   */
  isInShop?: boolean
  style?: StyleProp<ViewStyle>
}

/** A sheet of coupons to receive. A received coupon stays there as the user's own until the sheet closes. */
export function CouponList({visible, onReceiveAll, isInShop, style, ...rows}: Props) {
  // The hook runs even without `onReceiveAll`, since hooks must not be conditional. The button is
  // then left out below.
  const [receiveAll, isBusy] = useSendOnce(async () => onReceiveAll?.())
  return (
    <BottomSheet
      visible={visible}
      title={t(isInShop ? 'user.member.coupon' : 'trade.itemDetail.promotion.getCoupon')}
      leftContent={
        onReceiveAll && (
          <Touchable aria-busy={isBusy} style={styles.all} onPress={receiveAll}>
            <Text style={styles.allText}>{t('trade.itemDetail.promotion.getAllCoupon')}</Text>
          </Touchable>
        )
      }
      useScrollView={false}
      style={[styles.sheet, style]}
      bodyStyle={styles.body}
      onClose={rows.onHide}
    >
      <Rows {...rows} />
    </BottomSheet>
  )
}

/**
 * The received coupons last as long as this component stays mounted, which is why they are not
 * held in `CouponList`.
 */
function Rows({coupons, onHide, onRefresh}: RowsProps) {
  const [shown, keep] = useReceived(coupons)
  // The coupon is kept before the refresh starts, so it already shows as the user's own while the
  // new list loads, and holds its place if that list lacks the offer.
  const onReceived = useCallback(
    (offer: MemberCoupon) => {
      keep(offer)
      onRefresh?.()
    },
    [keep, onRefresh],
  )
  // Stays the same function while both callbacks do, so the list isn't given a new renderer on
  // every render.
  const renderItem = useCallback(
    ({item}: {item: MemberCoupon}) => (
      <View style={styles.row}>
        <CouponItem isOffer data={item} onFailure={onHide} onReceived={onReceived} />
      </View>
    ),
    [onHide, onReceived],
  )
  // A received copy has the same coupon id as its offer, so its key stays the same and the row is
  // updated in place. Offers without an id never get here, because `withReceived` drops them.
  return (
    <CommonFlatList
      data={shown}
      renderItem={renderItem}
      keyExtractor={({coupon}) => String(coupon?.id)}
      ListEmptyComponent={<NoData kind="coupons" />}
      contentContainerStyle={styles.list}
    />
  )
}
