/*
 * Shows a band of text above the results that says why these goods are listed. The text comes from
 * the route's parameters, not from the search's answer, so it is there before any goods are.
 */
import {View} from 'react-native'
import {conditionTextOf} from '@/components/coupon/worth'
import {FORMAT} from '@/constants/dates'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import {createStyle} from '@/utils/style'
import type {SearchPurpose} from './context'
import {useSearchParams} from './params'

const styles = createStyle({
  band: {paddingVertical: 8, paddingHorizontal: '$pageMargin', backgroundColor: '$badgeYellowBackground'},
  text: {fontSize: 12, lineHeight: 18, color: '#A85A00'},
})

/** Names the campaign, coupon or flash sale whose goods are listed. */
export function PurposeBand() {
  const {optionalParams, purpose} = useSearchParams()
  // A purpose takes precedence: the campaign's description isn't used even if the purpose yields
  // no text.
  const lines = purpose ? linesOf(purpose) : [optionalParams?.playDescription]
  if (!lines.some(Boolean)) return null
  return (
    <View style={styles.band}>
      {lines.map(
        (line, index) =>
          !!line && (
            <Text key={index} numberOfLines={2} style={styles.text}>
              {line}
            </Text>
          ),
      )}
    </View>
  )
}

function linesOf(purpose: SearchPurpose) {
  if ('promotion' in purpose) return [purpose.promotion]
  if ('coupon' in purpose) {
    const {couponName, couponEndDate, endTime} = purpose.coupon.coupon ?? {}
    // An empty `couponEndDate` also falls back to `endTime`.
    const until = formatDate(couponEndDate || endTime, 'custom', FORMAT.mDate)
    // The dot appears only between two parts. With neither a condition nor a date, the second line
    // is an empty text, which the band skips.
    return [
      couponName,
      [conditionTextOf(purpose.coupon), until && t('member.search.until', {time: until})].filter(Boolean).join(' · '),
    ]
  }
  // The deadline is the end of a sale that has started, and the start of one that hasn't.
  const {isStart, deadline} = purpose.sale
  const time = formatDate(deadline, 'custom', FORMAT.mDate)
  return [`${t('design.flashSale.title')} · ${t(isStart ? 'member.search.until' : 'member.search.from', {time})}`]
}
