/*
 * Draws a small label on a gradient for an item's campaign, or nothing if `getBadge` returns no
 * badge. The badge gives both gradient colours and the key of the text, into which `t` can put the
 * item's `playTags`. Styles from the caller come last, so they override the defaults.
 */
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'
import {getBadge} from './campaign'
import type {CampaignItem} from './campaign'

interface Props {
  item: CampaignItem
  wrapStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

const styles = createStyle({
  badge: {alignSelf: 'flex-start', paddingHorizontal: 6, borderRadius: '$radius_sm'},
  text: {fontSize: 12, lineHeight: 18, color: '$white', textAlign: 'center'},
})

export function PromotionTag({item, wrapStyle, textStyle}: Props) {
  const badge = getBadge(item)
  if (!badge) return null
  const [start, end] = badge.colours
  return (
    <GradientWrapper start={start} end={end} style={[styles.badge, wrapStyle]}>
      <Text style={[styles.text, textStyle]}>{t(badge.text, {playTags: item.playTags})}</Text>
    </GradientWrapper>
  )
}
