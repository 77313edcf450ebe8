/*
 * Fills the stub of a coupon according to its state: a round button, a plain text, a dark disc or
 * nothing. The three states with a button are also the keys of `texts` and of the actions from
 * `useCoupon`, so one name picks both the label and what a press does.
 */
import {View} from 'react-native'
import type {MemberCoupon} from '@/api/coupon'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import type {CouponState} from './state'
import {styles} from './style'
import {useCoupon} from './use-coupon'
import type {CouponCallbacks} from './use-coupon'

interface Props extends CouponCallbacks {
  data: MemberCoupon
  state: CouponState | undefined
  isApply: boolean
}

const texts = {
  receive: 'common.couponItem.get',
  received: 'common.couponItem.own',
  use: 'common.couponItem.use',
} as const

export function Control({data, state, isApply, ...on}: Props) {
  // Called before the returns below, because a hook must run on each render, even for states
  // without a button.
  const {isBusy, ...actions} = useCoupon(data, on)
  if (state === 'receive' || state === 'received' || state === 'use') {
    const isOffer = state !== 'use'
    // `apply` stands after `receive`, so its amber border replaces the red one.
    const look = isOffer ? [styles.receive, isApply && styles.apply] : styles.use
    return (
      <Touchable aria-busy={isBusy} style={[styles.control, look]} onPress={actions[state]}>
        <Text
          style={[styles.controlText, isOffer ? [styles.receiveText, isApply && styles.applyText] : styles.useText]}
        >
          {t(texts[state])}
        </Text>
      </Touchable>
    )
  }
  if (state === 'early') {
    return <Text style={[styles.controlText, styles.earlyText]}>{t('common.couponItem.unavailable')}</Text>
  }
  // A frozen coupon of the user's own has no state. Its stub stays empty, and the strip gives the
  // reason.
  if (!state) return null
  // Just 'used' and 'expired' get here. A new `CouponState` would also land here and be labelled
  // as disabled, unless it is handled above.
  return (
    <View style={[styles.control, styles.over]}>
      <Text style={[styles.controlText, styles.white]}>
        {t(state === 'used' ? 'common.couponItem.used' : 'common.couponItem.disable')}
      </Text>
    </View>
  )
}
