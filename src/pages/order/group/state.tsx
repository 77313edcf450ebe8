/*
 * Shows how a group stands: a countdown while it is ongoing, then a line with its result. When the
 * time is up, `askResult` loads the group again, called by the end of the countdown and by
 * `useAskAgain`. The new answer also reaches this component as `group`, and as soon as its state
 * is no longer ongoing the asking stops. If the group has failed, a dialog offers to open a new
 * one.
 */
import {View} from 'react-native'
import {sendWith} from '@/api/request'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {RestTimeCountdown} from '@/components/common/rest-time-countdown'
import {restTimeUntil} from '@/components/common/rest-time-countdown/rest-time'
import {TimeBoxes} from '@/components/common/rest-time-countdown/time-boxes'
import {openPack} from '@/components/product/card-parts/open-item'
import {GROUP_PURCHASING_STATUS} from '@/constants/order'
import {themes} from '@/constants/themes'
import {useAskAgain} from '@/hooks/use-ask-again'
import {useStillShown} from '@/hooks/use-still-shown'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {openHome} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
import type {Answer, Group} from './find-group'
import {styles} from './style'

const {ongoing, success, expired, cancel} = GROUP_PURCHASING_STATUS

/**
 * Expired and cancelled groups share this one object. `askResult` compares by identity, so a copy
 * of it in `RESULTS` would keep the dialog from opening.
 */
const failed = ['shut', '#df3409', 'trade.groupDetail.failedTip'] as const

const RESULTS: Record<string, readonly [icon: IconType, colour: string, text: MessageId] | undefined> = {
  [success]: ['finish', '#34b37e', 'trade.groupDetail.successTip'],
  [expired]: failed,
  [cancel]: failed,
}

export function State({group, answer: {isLoading, refetch}}: {group: Group; answer: Answer}) {
  const {groupStatus, groupExpiredAt} = group
  const restTime = restTimeUntil(groupExpiredAt ?? 0)
  const isStillShown = useStillShown()

  async function askResult() {
    // Uses the answer that `refetch` returns, since `group` in this closure is still the one from
    // before the request.
    const now = await sendWith({quiet: true}, refetch)
    // The user may have left the page during the request, so this is asked after the answer and
    // before the dialog.
    if (RESULTS[now?.groupStatus ?? ''] !== failed || !(await isStillShown())) return
    // Confirming opens the item without a `groupId`, so the purchase isn't tied to the group that
    // failed. Cancelling leads home.
    showConfirmDialog(
      t('common.modal.tipTitle'),
      t('trade.groupDetail.groupEndModal.desc'),
      () => openPack(group.shopSkuTO ?? {}),
      {isOkFilled: true, cancelText: t('trade.groupDetail.groupEndModal.cancelText'), onCancel: openHome},
    )
  }

  // A friend may have filled the group in the last moment. Buyers who wrongly read that it has failed would buy a second
  // time, so the backend is asked until it tells.
  useAskAgain({isLoading, refetch: askResult}, groupStatus === ongoing && restTime <= 0)

  if (groupStatus !== ongoing) {
    const result = RESULTS[groupStatus ?? '']
    // A state the app doesn't know shows nothing here, as neither success nor failure would be a
    // sound claim.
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
      <RestTimeCountdown restTime={restTime} onEnd={askResult}>
        {(time) => <TimeBoxes {...time} color={themes.$primaryDeep} />}
      </RestTimeCountdown>
    </View>
  )
}
