import {useEffect, useEffectEvent, useState} from 'react'
import {View} from 'react-native'
import {sendWith} from '@/api/request'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {RestTimeCountdown} from '@/components/common/rest-time-countdown'
import {restTimeUntil} from '@/components/common/rest-time-countdown/rest-time'
import {TimeBoxes} from '@/components/common/rest-time-countdown/time-boxes'
import {GROUP_PURCHASING_STATUS} from '@/constants/order'
import {themes} from '@/constants/themes'
import {useStillShown} from '@/hooks/use-still-shown'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {NavigationService, openHome, useIsScreenShown} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
import {itemOf} from './find-group'
import type {Group, Reload} from './find-group'
import {styles} from './style'

const ASK_AGAIN_MS = 5000

const {ongoing, success, expired, cancel} = GROUP_PURCHASING_STATUS

const failed = ['shut', '#df3409', 'trade.groupDetail.failedTip'] as const

const RESULTS: Record<string, readonly [icon: IconType, colour: string, text: MessageId] | undefined> = {
  [success]: ['finish', '#34b37e', 'trade.groupDetail.successTip'],
  [expired]: failed,
  [cancel]: failed,
}

const isTimeOver = ({groupExpiredAt}: Group) => restTimeUntil(groupExpiredAt ?? 0) <= 0

export function State({group, reload}: {group: Group; reload: Reload}) {
  const {groupStatus, groupExpiredAt} = group
  const isStillShown = useStillShown()
  const [next, setNext] = useState({mustAsk: isTimeOver(group)})

  async function end() {
    setNext({mustAsk: true})
    if (!(await isStillShown())) return // Users who have left see the result when they return.
    setNext({mustAsk: false})
    const now = (await sendWith({quiet: true}, reload)) ?? group
    setNext({mustAsk: isTimeOver(now)}) // If the shop has given the group more time, the countdown starts again.
    if (RESULTS[now.groupStatus ?? ''] !== failed || !(await isStillShown())) return
    showConfirmDialog(
      t('common.modal.tipTitle'),
      t('trade.groupDetail.groupEndModal.desc'),
      () => NavigationService.push('ItemDetail', itemOf(group)),
      {isOkFilled: true, cancelText: t('trade.groupDetail.groupEndModal.cancelText'), onCancel: openHome},
    )
  }

  // A friend may have filled the group in the last moment. Buyers who wrongly read that it has failed would buy a second
  // time, so the backend is asked until it tells.
  const isWaiting = useIsScreenShown() && groupStatus === ongoing
  const askAgain = useEffectEvent(end)
  useEffect(() => {
    if (!isWaiting || !next.mustAsk) return
    const timer = setTimeout(() => void askAgain(), ASK_AGAIN_MS)
    return () => clearTimeout(timer)
  }, [isWaiting, next])

  if (groupStatus !== ongoing) {
    const result = RESULTS[groupStatus ?? '']
    if (!result) return null
    const [icon, colour, text] = result
    return (
      <View style={styles.state}>
        <Icon type={icon} size={20} color={colour} />
        <Text style={[styles.stateText, {color: colour}]}>{t(text)}</Text>
      </View>
    )
  }
  return (
    <View style={styles.state}>
      <Text style={styles.stateText}>{t('trade.groupDetail.expiresTime')}</Text>
      <RestTimeCountdown restTime={restTimeUntil(groupExpiredAt ?? 0)} onEnd={end}>
        {(time) => <TimeBoxes {...time} color={themes.$primaryDeep} />}
      </RestTimeCountdown>
    </View>
  )
}
