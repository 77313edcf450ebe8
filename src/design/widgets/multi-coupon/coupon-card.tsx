import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import type {MemberCoupon} from '@/api/coupon'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Money} from '@/components/common/money'
import {Touchable} from '@/components/common/touchable'
import {receiveOffer} from '@/components/coupon/offers'
import {isForGoods, worthOf} from '@/components/coupon/worth'
import {themes} from '@/constants/themes'
import {useSendOnce} from '@/hooks/use-send-once'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {Vector} from '@/platform/vector'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  offer: MemberCoupon
  /** "tight" is for a row of four cards or more. */
  look: 'row' | 'tight' | 'strip'
  style: StyleProp<ViewStyle>
  reload: () => Promise<unknown>
}

/** The whole ticket can be pressed, because its button is too low for a thumb. */
export function CouponCard({offer, look, style, reload}: Props) {
  const [receive, isBusy] = useSendOnce(async () => {
    await receiveOffer(offer)
    Toast.info(t('common.couponItem.applySuccess'))
    await reload() // The card must stay busy until the new list has come, because its coupon can't be received again.
  })

  const isStrip = look === 'strip'
  const isTight = look === 'tight'
  return (
    <Touchable aria-busy={isBusy} style={[styles.card, style]} onPress={receive}>
      <Paper fill={isStrip ? '#FFF1E3' : themes.$white} />
      <Text numberOfLines={1} style={[styles.value, isTight && styles.tightValue]}>
        {drawValue(offer, isTight ? 14 : 18)}
      </Text>
      <Text numberOfLines={isStrip ? 1 : 2} style={[styles.content, isTight && styles.tightText]}>
        {offer.couponContent}
      </Text>
      <GradientWrapper start="#FF9933" end="#FCCC51" style={[styles.button, isStrip && styles.stripButton]}>
        <Text numberOfLines={1} style={[styles.buttonText, isTight && styles.tightText]}>
          {t('common.couponItem.get')}
        </Text>
      </GradientWrapper>
    </Touchable>
  )
}

function drawValue(offer: MemberCoupon, size: number) {
  const {value, isPercentage} = worthOf(offer)
  if (isForGoods(offer)) return t('design.multiCoupon.goods')
  if (isPercentage) {
    return (
      <>
        {value ?? '-'}
        <Text style={styles.unit}>{t('common.couponItem.off')}</Text>
      </>
    )
  }
  return <Money isShort amount={value} size={size} sideSize={11} />
}

// The edges are higher than any card, which cuts them off above and below.
const LEFT_EDGE = 'M0 0H8V90H0V50A5 5 0 0 0 0 40Z'
const RIGHT_EDGE = 'M8 0H0V90H8V50A5 5 0 0 1 8 40Z'

/** The ticket behind the text. The background of the widget shows through its two notches. */
const Paper = ({fill}: {fill: string}) => (
  <View style={styles.paper}>
    <Vector viewBox="0 0 8 90" paths={[{d: LEFT_EDGE, fill}]} style={styles.edge} />
    <View style={[styles.middle, {backgroundColor: fill}]} />
    <Vector viewBox="0 0 8 90" paths={[{d: RIGHT_EDGE, fill}]} style={styles.edge} />
  </View>
)
