/*
 * Draws a row of links for the user's page: an entry for merchants if someone is signed in, then
 * customer service, settings and messages. Who is signed in comes from the shared common data, the
 * unread count from a request of its own, and the `isPaid` prop sets only the look.
 */
import {memo} from 'react'
import {View} from 'react-native'
import {getApiBasicNoticeStationLetterCount} from '@/api/basic/station-letter'
import {useFollowStatusBar} from '@/components/common/header/use-follow-status-bar'
import {LinkItem} from '@/components/common/link-item'
import {themes} from '@/constants/themes'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {CountBadge} from './count-badge'
import {MerchantEnter} from './merchant-enter'
import {styles} from './style'

export const TopBar = memo(function TopBar({isPaid}: {isPaid: boolean}) {
  useFollowStatusBar()
  const isSignedIn = !!useCommonData().user.id
  // Undefined until an answer has come. The label below drops undefined and 0 alike and trims the
  // space left over, so 6 is read out as “消息 6”, and 0 as “消息”.
  const unreadCount = useAnswer(getApiBasicNoticeStationLetterCount).data?.unReadCount
  const look = {iconColor: isPaid ? themes.$vipColor : themes.$darkGray, style: styles.topLink}
  return (
    <View style={styles.topBar}>
      {isSignedIn && <MerchantEnter isPaid={isPaid} />}
      <LinkItem {...look} icon="customer-service" to="CustomerService" aria-label={t('item.actionBar.service')} />
      <LinkItem {...look} icon="setting" to="UserSetting" aria-label={t('user.userSetting.setting')} />
      <LinkItem
        {...look}
        icon="message"
        to="MessageCenter"
        aria-label={`${t('common.viewMoreModal.messageBtn')} ${unreadCount || ''}`.trim()}
      >
        <CountBadge count={unreadCount} />
      </LinkItem>
    </View>
  )
})
