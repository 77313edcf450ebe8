import {memo} from 'react'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {MemberCoupon} from '@/api/coupon'
import {isForGoods} from '@/components/coupon/worth'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {Control} from './control'
import {LeftItem} from './left-item'
import {isDark, Paper} from './paper'
import type {PaperKind} from './paper'
import {isExpired, stateOf, validityOf} from './state'
import {Strip} from './strip'
import {styles} from './style'
import type {CouponCallbacks} from './use-coupon'

interface Props extends CouponCallbacks {
  data: MemberCoupon
  /** In a list of coupons to receive. */
  needReceive?: boolean
  /** It can't be used for this order. */
  showReason?: boolean
  /** The ticket's paper. Else its state decides. "apply" is that of a campaign's page, which shows the name alone. */
  bgType?: Exclude<PaperKind, 'inactive'>
  /** In place of its own button: where it is chosen, that would lead away. */
  control?: ReactNode
}

const groups = {
  SHOP: 'common.couponItem.group.shop',
  PLATFORM: 'common.couponItem.group.platform',
  SKU: 'common.couponItem.group.SKU',
} satisfies Record<string, MessageId>

/** A coupon as a ticket: to receive, to use, or to see what became of it. */
export const CouponItem = memo(function CouponItem({data, needReceive = false, showReason, bgType, ...props}: Props) {
  const {control, ...on} = props
  const {coupon, discount} = data
  const state = stateOf(data, needReceive)
  const hasExpired = isExpired(data)
  const isOver = hasExpired || coupon?.couponStatus === 'USE' || coupon?.couponStatus === 'FREEZE'

  const isApply = bgType === 'apply'
  const kind = bgType ?? (coupon?.couponStatus === 'USE' && !hasExpired ? 'inactive' : isOver ? 'gray' : 'normal')
  const isWhite = isDark(kind)
  const isFaded = !isWhite && (showReason || isOver)
  const group = discount?.discountGroupDict
  const label = group && (isForGoods(data) ? 'common.couponItem.goods' : groups[group])
  const hasStrip = !isApply || !!coupon?.notes
  return (
    <View style={styles.card}>
      <Paper
        kind={kind}
        isFaded={isFaded}
        stub={control ?? <Control {...{data, state, isApply, isWhite}} {...on} />}
        isStubFaded={showReason}
        hasStrip={hasStrip}
      >
        {!!label && (
          <View style={[styles.group, (isOver || isWhite) && styles.darkGroup]}>
            <Text style={[styles.groupText, isOver && styles.dark, isWhite && styles.white]}>{t(label)}</Text>
          </View>
        )}
        {isApply || isForGoods(data) ? (
          <Text numberOfLines={2} style={[styles.name, isWhite && styles.white]}>
            {coupon?.couponName}
          </Text>
        ) : (
          <LeftItem data={data} isWhite={isWhite} />
        )}
        <View style={styles.validity}>
          {validityOf(data).map((part) => (
            <Text key={part} style={[styles.date, isFaded && styles.dark, isWhite && styles.white]}>
              {part}
            </Text>
          ))}
        </View>
      </Paper>
      {hasStrip && (
        <Strip
          coupon={coupon}
          hasOnlyNotes={isApply}
          style={[
            isFaded && styles.overStrip,
            isWhite && styles.darkStrip,
            isApply && styles.applyStrip,
            showReason && styles.square,
          ]}
        />
      )}
    </View>
  )
})
