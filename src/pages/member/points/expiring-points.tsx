/*
 * Renders a notice with the number of points that expire within the notice period. noticePeriod
 * gives both the number of days for the query and the last day for the text, so the two agree.
 * With no answer or a value of zero, the row is there but empty.
 */
import {View} from 'react-native'
import {postApiMemberWebPointExpiringPointQuery} from '@/api/member/points'
import {Icon} from '@/components/common/icon'
import {useAnswer} from '@/hooks/use-answer'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {noticePeriod} from './notice-period'
import {styles} from './style'

interface Props {
  merchantId: number | string | undefined
  ownerId: number | undefined
  retailFormatId: number | undefined
}

/** Warns of points that expire soon. The space is always reserved, so that the page doesn't jump when the answer comes. */
export function ExpiringPoints({merchantId, ownerId, retailFormatId}: Props) {
  const {days, end} = noticePeriod()
  // Passing null in place of the function leaves the query out while the merchant or the retail
  // format is unknown. The check is for truthiness, so an id of 0 counts as unknown too.
  const {data} = useAnswer(merchantId && retailFormatId ? postApiMemberWebPointExpiringPointQuery : null, {
    ownerType: 'MEMBER',
    ownerId: String(ownerId ?? ''),
    retailFormatId: retailFormatId ?? '',
    offsetDay: days,
    merchantId: merchantId ?? '',
  })
  return (
    <View style={styles.notice}>
      {!!data?.value && (
        <>
          <Icon type="notice" size={16} color="#fec256" />
          <Text style={styles.noticeText}>{t('user.member.pointsWillExpire', {points: data.value, date: end})}</Text>
        </>
      )}
    </View>
  )
}
