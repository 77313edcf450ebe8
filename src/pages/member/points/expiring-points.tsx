import {View} from 'react-native'
import {postApiMemberWebPointExpiringPointQuery} from '@/api/member/points'
import {Icon} from '@/components/common/icon'
import {useAnswer} from '@/hooks/use-answer'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import {restOfMonth} from './rest-of-month'
import {styles} from './style'

interface Props {
  merchantId: number | string | undefined
  ownerId: number | undefined
  retailFormatId: number | undefined
}

/**
 * Warns of points that expire at the end of the month. The space is always reserved, so that the page doesn't jump when
 * the answer comes.
 */
export function ExpiringPoints({merchantId, ownerId, retailFormatId}: Props) {
  const {days, end} = restOfMonth()
  const {data} = useAnswer(merchantId && retailFormatId ? postApiMemberWebPointExpiringPointQuery : null, {
    ownerType: 'MEMBER',
    ownerId: String(ownerId ?? ''),
    retailFormatId: retailFormatId ?? '',
    offsetDay: days || 30, // On the month's last day the notice covers the next 30 days.
    merchantId: merchantId ?? '',
  })
  return (
    <View style={styles.notice}>
      {!!data?.value && (
        <>
          <Icon type="notice" size={16} color="#fec256" />
          <Text style={styles.noticeText}>
            {t('user.member.pointsWillExpire', {points: data.value, date: formatDate(end, 'day')})}
          </Text>
        </>
      )}
    </View>
  )
}
