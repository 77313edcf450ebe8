/*
 * Draws the member price with its mark above the price for everybody else. Only the upper line
 * follows `size`; the lower one keeps its font size, and its label gives way when the card is
 * narrow.
 */
import {memo} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {Mark} from '@/components/common/mark'
import {Money} from '@/components/common/money'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatPrice} from '@/utils/price'
import {styles} from './style'

interface Props {
  memberPrice: number
  normalPrice: number | null | undefined
  /**
   * `string & {}` accepts any string, but editors still suggest the listed names.
   */
  size?: 'xs' | 'sm' | 'md' | 'big' | (string & {})
  containerStyle?: StyleProp<ViewStyle>
}

/**
 * The font size of the sign and decimals. The whole yuan are 4 larger, so "md" gives 16 and 20.
 */
const SIZES: Record<string, number> = {xs: 10, sm: 12, md: 16, big: 22}

export const MemberPrice = memo(function MemberPrice(props: Props) {
  const {memberPrice, normalPrice, size = 'md', containerStyle} = props
  // An unlisted name such as "lg" gets 18, between "md" and "big".
  const fontSize = SIZES[size] ?? 18
  return (
    <View style={[styles.container, containerStyle]}>
      <View style={styles.member}>
        <Mark name="member" style={styles.mark} />
        <Money amount={memberPrice} size={fontSize + 4} sideSize={fontSize} style={styles.price} />
      </View>
      <View style={styles.others}>
        <View style={styles.labelBox}>
          {/* `flexWrap` never moves a line's first element to the next line, so an empty one comes first. */}
          <View style={styles.lineStart} />
          <Text style={[styles.normal, styles.label]}>{t('common.product.nonMemberPrice')}</Text>
        </View>
        <Text style={styles.normal}>{formatPrice({price: normalPrice})}</Text>
      </View>
    </View>
  )
})
