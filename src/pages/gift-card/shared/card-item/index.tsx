/*
 * Draws a gift card: number and face value, a darker band with the balance, then validity and
 * terms. It keeps no state. `type` picks the colours, and whatever a page wants to add, such as a
 * button or the amount used, comes in as `extra` beside the balance.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {CardBenefit} from '@/api/trade/checkout'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {dayInChina} from '@/utils/date'
import {formatPrice} from '@/utils/price'
import {styles} from './style'

interface Props {
  /**
   * Only these four fields are needed, so cards of the account and those of a checkout both fit.
   */
  card: Pick<CardBenefit, 'resourceId' | 'display' | 'activity' | 'available'>
  type: 'valid' | 'invalid'
  /**
   * An unticked card passes `false` here, which draws nothing.
   */
  extra?: ReactNode
}

const paper = {valid: ['#12887E', '#0A5D57'], invalid: ['#767676', '#5C5C5C']} as const

export function CardItem({card: {resourceId, display, activity, available}, type, extra}: Props) {
  const [start, end] = paper[type]
  // The activity's own `extra` is renamed, since the prop already has that name.
  const {startAt, expiredAt, extra: terms} = activity ?? {}
  // A missing balance is shown as 0. The terms are left out if empty, and cut after six lines.
  return (
    <GradientWrapper isDiagonal start={start} end={end} style={styles.card}>
      <View style={styles.ribbon} />
      <View style={styles.head}>
        <Text style={styles.text}>{`${t('common.cardItem.cardNum')} ${resourceId ?? ''}`}</Text>
        <Text style={styles.text}>
          {`${t('common.cardItem.faceValue')} `}
          <Text style={styles.value}>{formatPrice({price: display?.details?.discount})}</Text>
        </Text>
      </View>
      <View style={styles.band}>
        <Text style={styles.text}>
          {`${t('common.cardItem.balance')} `}
          <Text style={styles.balance}>{formatPrice({price: available ?? 0})}</Text>
        </Text>
        {extra}
      </View>
      <View style={styles.terms}>
        <Text style={styles.text}>
          {`${t('common.cardItem.validityPeriod')}${dayInChina(startAt)} - ${dayInChina(expiredAt)}`}
        </Text>
        {!!terms?.useRemark && (
          <Text numberOfLines={6} style={styles.text}>{`${t('common.cardItem.beApplicable')}${terms.useRemark}`}</Text>
        )}
      </View>
    </GradientWrapper>
  )
}
