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
  /** The member's. */
  ownerId: number | undefined
  retailFormatId: number | undefined
}

/** Warns of the points that are lost with this month. Its room is kept, so that nothing moves when it comes. */
export function ExpiringPoints({merchantId, ownerId, retailFormatId}: Props) {
  const {days, end} = restOfMonth()
  const {data} = useAnswer(merchantId && retailFormatId ? postApiMemberWebPointExpiringPointQuery : null, {
    ownerType: 'MEMBER',
    ownerId: String(ownerId ?? ''),
    retailFormatId: retailFormatId ?? '',
    offsetDay: days || 30, // on the last day, those of the next month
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
