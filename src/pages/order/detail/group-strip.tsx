/*
 * Shows how a group purchase stands, with the pictures of its first members, and opens the group
 * when pressed. It appears only for orders with a known group status and at least one member whose
 * own status is 'WORK'.
 */
import {View} from 'react-native'
import type {TradeOrder} from '@/api/trade/order'
import {Avatar} from '@/components/common/avatar'
import {Icon} from '@/components/common/icon'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import * as open from '@/components/order/actions/open'
import {GROUP_PURCHASING_STATUS} from '@/constants/order'
import {themes} from '@/constants/themes'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {kindOf} from './kind'
import {styles} from './style'

/**
 * A status without an entry here leaves the label empty, but the row and its press still work.
 */
const TEXTS: Record<string, MessageId | undefined> = {
  [GROUP_PURCHASING_STATUS.ongoing]: 'trade.order.groupProcess',
  [GROUP_PURCHASING_STATUS.success]: 'trade.order.groupSuccess',
  [GROUP_PURCHASING_STATUS.expired]: 'trade.order.groupCancel',
}

export function GroupStrip({order}: {order: TradeOrder}) {
  const {groupPurchasingStatus, groupPurchasingDetailList: members} = order
  // Without a member list this is undefined, which hides the strip just as false does.
  const isWorking = members?.some(({groupPurchasingDetailStatus}) => groupPurchasingDetailStatus === 'WORK')
  if (!kindOf(order).isGroup || !isWorking) return null
  const text = TEXTS[groupPurchasingStatus ?? '']
  // Only two pictures are shown, however large the group is. Their index serves as the key because
  // the members are only displayed here and hold no state of their own.
  return (
    <Section>
      <InfoRow
        icon={<Icon type="group" size={20} color={themes.$primaryColor} />}
        label={text ? t(text) : ''}
        value={
          <View style={styles.members}>
            {members?.slice(0, 2).map(({icon}, index) => (
              <Avatar key={index} src={icon} size={28} resizeMode="cover" />
            ))}
          </View>
        }
        onPress={() => open.group({order})}
      />
    </Section>
  )
}
