import {memo} from 'react'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {MemberCoupon} from '@/api/coupon'
import {isForGoods} from '@/components/coupon/worth'
import {HeldView} from '@/kit/sending'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {Control} from './control'
import {CouponWorth} from './coupon-worth'
import {Paper} from './paper'
import type {PaperKind} from './paper'
import {isExpired, stateOf, validityOf} from './state'
import {Strip} from './strip'
import {styles} from './style'
import type {CouponCallbacks} from './use-coupon'

interface Props extends CouponCallbacks {
  data: MemberCoupon
  /** Shows the coupon as an offer that the user can receive. */
  isOffer?: boolean
  /** The user has received this offer, and its button leads to their coupons. */
  isReceived?: boolean
  /** The coupon can't be used for this order, so it is faded. */
  showReason?: boolean
  /** "apply" is the look on a campaign's page, where the ticket shows the coupon's name instead of its value. */
  bgType?: PaperKind
  /** Replaces the coupon's own button, which would lead to another page. */
  control?: ReactNode
}

const groups = {
  SHOP: 'common.couponItem.group.shop',
  PLATFORM: 'common.couponItem.group.platform',
  SKU: 'common.couponItem.group.SKU',
} satisfies Record<string, MessageId>

export const CouponItem = memo(function CouponItem({data, isOffer = false, isReceived, showReason, ...props}: Props) {
  const {bgType = 'normal', control, ...on} = props
  const {coupon, discount} = data
  const state = isReceived ? 'received' : stateOf(data, isOffer)
  const isOver = isExpired(data) || coupon?.couponStatus === 'USE' || coupon?.couponStatus === 'FREEZE'

  const isApply = bgType === 'apply'
  const isFaded = showReason || isOver
  const group = discount?.discountGroupDict
  const label = group && (isForGoods(data) ? 'common.couponItem.goods' : groups[group])
  const hasStrip = !isApply || !!coupon?.notes
  return (
    <HeldView style={styles.card}>
      <Paper
        kind={bgType}
        isFaded={isFaded}
        stub={control ?? <Control {...{data, state, isApply}} {...on} />}
        isStubFaded={showReason}
        hasStrip={hasStrip}
      >
        {!!label && (
          <View style={[styles.group, isOver && styles.darkGroup]}>
            <Text style={[styles.groupText, isOver && styles.dark]}>{t(label)}</Text>
          </View>
        )}
        {isApply || isForGoods(data) ? (
          <Text numberOfLines={2} style={styles.name}>
            {coupon?.couponName}
          </Text>
        ) : (
          <CouponWorth data={data} />
        )}
        <View style={styles.validity}>
          {validityOf(data).map((part) => (
            <Text key={part} style={[styles.date, isFaded && styles.dark]}>
              {part}
            </Text>
          ))}
        </View>
      </Paper>
      {hasStrip && (
        <Strip
          coupon={coupon}
          hasOnlyNotes={isApply}
          style={[isFaded && styles.overStrip, isApply && styles.applyStrip, showReason && styles.square]}
        />
      )}
    </HeldView>
  )
})
