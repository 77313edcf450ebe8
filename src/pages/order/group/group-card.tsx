/*
 * Shows a group purchase with its state, its seats, a line that counts the buyers, and one main
 * button. What the button does depends on the group's state and on whether the user is among its
 * members. A member with a known order also gets a link to it, whatever the state of the group.
 */
import {Section} from '@/components/common/section'
import {openPack} from '@/components/product/card-parts/open-item'
import {GROUP_PURCHASING_STATUS} from '@/constants/order'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService, openHome} from '@/services/navigation'
import type {Answer, Group} from './find-group'
import {Members} from './members'
import {State} from './state'
import {styles} from './style'
import {useInvite} from './use-invite'

const {ongoing, success} = GROUP_PURCHASING_STATUS

export function GroupCard({group, answer}: {group: Group; answer: Answer}) {
  const {groupStatus, groupPersonList, groupThreshold, joinGroupNum, promotionId, groupId} = group
  // Members without an `ownerId` are skipped, because two missing ids would both become
  // "undefined" and match.
  const {user} = useCommonData()
  // Some services write ids as texts.
  const own = groupPersonList?.find(({ownerId}) => !!ownerId && String(ownerId) === String(user.id))
  const [invite, isInviting] = useInvite(group)
  const joined = Math.max(0, joinGroupNum ?? 0)
  // With a threshold of 2 and 1 buyer, 1 place is left. A third buyer would give -1, which is
  // raised to 0.
  const left = Math.max(0, (groupThreshold ?? 0) - joined)
  const join = () => openPack(group.shopSkuTO ?? {}, {groupId, activityId: promotionId ?? undefined})

  // The order of the cases matters: a group that isn't ongoing leads home even for its members,
  // and this includes states the app doesn't know. Only after that does membership choose between
  // inviting and joining.
  const [text, onPress] =
    groupStatus !== ongoing
      ? [t('trade.groupDetail.goHomeBtn'), openHome]
      : own
        ? [t('trade.groupDetail.inviteBtn'), invite]
        : [t('item.actionBar.joinGroupBtn'), join]
  return (
    <Section style={styles.group}>
      <State group={group} answer={answer} />
      <Members group={group} />
      {(groupStatus === ongoing || groupStatus === success) && (
        <Text style={styles.tip}>
          {groupStatus === success
            ? t('trade.groupDetail.inviteTip2', {joinGroupNumber: joined})
            : t('trade.groupDetail.inviteTip1', {
                joinGroupNumber: joined,
                remainInviteRedNumber: <Text style={styles.left}>{left}</Text>,
              })}
        </Text>
      )}
      <Button type="primary" size="large" capsule loading={isInviting} style={styles.button} onPress={() => onPress()}>
        {text}
      </Button>
      {!!own?.businessId && (
        <Button type="text" onPress={() => NavigationService.navigate('OrderDetail', {orderId: own.businessId ?? 0})}>
          {t('trade.groupDetail.viewOrderBtn')}
        </Button>
      )}
    </Section>
  )
}
