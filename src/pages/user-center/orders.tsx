/*
 * Draws the shortcuts to the user's orders by state, each with a badge for the number of orders in
 * it. The shortcuts are a fixed table; the numbers come from the page's statistics and are matched
 * to the table by the state's name. A press on the section's title opens all orders.
 */
import {memo} from 'react'
import {View} from 'react-native'
import type {HomeStats} from '@/api/mirb'
import type {IconType} from '@/components/common/icon'
import {LinkItem} from '@/components/common/link-item'
import {Section} from '@/components/common/section'
import type {RouteName} from '@/constants/routes'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {CountBadge} from './count-badge'
import {styles} from './style'

interface Shortcut {
  icon: IconType
  label: MessageId
  to: RouteName
  /**
   * Selects the tab on the `Orders` page. The shortcuts that have a page of their own go without
   * it.
   */
  query?: {tab: string}
  /** The order state that the badge counts. */
  state?: string
}

interface Props {
  stats?: HomeStats['orderStats']
}

/**
 * The labels also serve as React keys, so they must differ. The last entry has no `state` and
 * therefore shows no badge, whatever the statistics say about refunds.
 */
const shortcuts: Shortcut[] = [
  {icon: 'wallet', label: 'common.helper.orderWaitPay', to: 'Orders', query: {tab: 'unpaid'}, state: 'PENDING_PAY'},
  {
    icon: 'delivery',
    label: 'common.helper.orderWaitShip',
    to: 'Orders',
    query: {tab: 'unshipped'},
    state: 'UN_DELIVERY',
  },
  {
    icon: 'receipt',
    label: 'common.helper.orderToReceive',
    to: 'Orders',
    query: {tab: 'unreceived'},
    state: 'UN_RECEIVED',
  },
  {icon: 'evaluation', label: 'user.userCenter.waitingComment', to: 'CommentList', state: 'WAIT_EVALUATED'},
  {icon: 'after-sale', label: 'common.helper.orderRefund', to: 'AfterSales'},
]

export const Orders = memo(function Orders({stats}: Props) {
  // Without statistics the map is empty and no badge shows. If a state occurs twice, the later
  // quantity replaces the earlier one: 4 and then 3 for `UN_DELIVERY` gives 3, not 7. States that
  // no shortcut asks for are ignored.
  const counts = new Map(stats?.map(({displayOrderStatus, quantity}) => [displayOrderStatus, quantity]))
  return (
    <Section
      title={t('order.manage.myOrder')}
      extra={t('common.action.viewAll')}
      onTitlePress={() => NavigationService.navigate('Orders', {tab: 'all'})}
    >
      <View style={styles.grid}>
        {shortcuts.map(({icon, label, to, query, state = ''}) => (
          <LinkItem
            key={label}
            icon={icon}
            iconSize="big"
            iconColor="#2EB6AA"
            to={to}
            query={query}
            style={styles.order}
          >
            <Text numberOfLines={2} style={styles.cellLabel}>
              {t(label)}
            </Text>
            <CountBadge count={counts.get(state)} />
          </LinkItem>
        ))}
      </View>
    </Section>
  )
})
