/*
 * Opens the message centre and shows how many messages are unread. A guest can press it as well.
 */
import type {StyleProp, TextStyle} from 'react-native'
import {getApiBasicNoticeStationLetterCount} from '@/api/basic/station-letter'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {useAnswer} from '@/hooks/use-answer'
import {Badge} from '@/kit/badge'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

/**
 * Despite its name, `badgeIconStyle` goes to the icon and not to the badge. It comes last, so it
 * overrides the default size and colour.
 */
export function MessagesButton({badgeIconStyle}: {badgeIconStyle?: StyleProp<TextStyle>}) {
  const {user} = useCommonData()
  // For a guest there is no endpoint to ask. Until an answer arrives, the count is 0, which the
  // label leaves out.
  const count = useAnswer(user.id ? getApiBasicNoticeStationLetterCount : null).data?.unReadCount ?? 0
  return (
    <Touchable
      aria-label={`${t('common.viewMoreModal.messageBtn')} ${count || ''}`.trim()}
      style={styles.button}
      onPress={() => NavigationService.navigate('MessageCenter')}
    >
      <Badge text={count} containerStyle={styles.count}>
        <Icon type="messages" style={[styles.icon, badgeIconStyle]} />
      </Badge>
    </Touchable>
  )
}
