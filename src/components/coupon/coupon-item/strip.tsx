/*
 * The strip below a ticket. For a frozen coupon with a known reason it shows that reason and can't
 * be pressed. Otherwise it is a line of text that unfolds: on ordinary cards the name, with the
 * notes below it once open, and on cards that already show the name, the notes themselves.
 */
import {useState} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import type {MemberCoupon} from '@/api/coupon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Icon} from '@/components/common/icon'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  coupon: MemberCoupon['coupon']
  /** The ticket already shows the name, so the strip shows the notes. */
  hasOnlyNotes: boolean
  /**
   * Comes last in the style lists, so the card's colours and corners replace those of the strip.
   */
  style: StyleProp<ViewStyle>
}

export function Strip({coupon, hasOnlyNotes, style}: Props) {
  // Stands before the early return, since hooks must run in the same order on each render.
  const [isOpen, setOpen] = useState(false)
  const {couponStatus, unavailableReason, couponName, notes} = coupon ?? {}
  // A frozen coupon without a reason falls through to the ordinary strip.
  if (couponStatus === 'FREEZE' && unavailableReason) {
    return (
      <View style={[styles.strip, styles.reason, style]}>
        <Icon type="warning" size={16} color={themes.$colorTextRed} />
        <Text style={styles.reasonText}>
          <Text style={styles.reasonLabel}>{t('common.couponItem.reason')}</Text>
          {unavailableReason}
        </Text>
      </View>
    )
  }
  // Closed, the name gets one line and the notes two. Open, that text has no limit, while notes
  // below a name stop at five lines.
  return (
    <View style={[styles.strip, style]}>
      <Touchable aria-expanded={isOpen} style={styles.head} onPress={() => setOpen(!isOpen)}>
        <Text numberOfLines={isOpen ? undefined : hasOnlyNotes ? 2 : 1} style={styles.stripName}>
          {hasOnlyNotes ? notes : couponName}
        </Text>
        <Icon type={isOpen ? 'up' : 'down'} size={14} color={themes.$colorIconBase} />
      </Touchable>
      {isOpen && !hasOnlyNotes && !!notes && (
        <Text numberOfLines={5} style={styles.notes}>
          {notes}
        </Text>
      )}
    </View>
  )
}
