/*
 * Draws the grid of a distributor's tools. Five of the seven entries simply navigate, while
 * promoting and inviting go through hooks that also report when they are busy. The shop and the
 * config are handed to these hooks just as the parent got them, loaded or not, so the grid never
 * waits for them.
 */
import {View} from 'react-native'
import type {DistributionConfig} from '@/api/distribute/distributor'
import type {DistributionShop} from '@/api/distribute/shop'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {Section} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useDistributionHome} from '../shared/use-distribution-home'
import {styles} from './style'
import {useInvitation} from './use-invitation'

interface Props {
  /**
   * Undefined means there is no answer yet, and an invitation then loads the shop itself. Null
   * counts as an answer, so don't turn one into the other on the way.
   */
  shop: DistributionShop | null | undefined
  config: DistributionConfig | null | undefined
}

/**
 * The entry for the user's own shop works before the shop has loaded; its page then opens with an
 * undefined `shopId`.
 */
export function Entries({shop, config}: Props) {
  const [enter, isEntering] = useDistributionHome(config)
  const [invite, isInviting] = useInvitation(shop)
  // Taken off its object, `navigate` is called without a `this` and must not depend on one.
  const {navigate} = NavigationService
  return (
    <Section>
      <View style={styles.grid}>
        <Entry icon="promote" label="distribution.promote.title" isBusy={isEntering} onPress={enter} />
        <Entry
          icon="distribution-order"
          label="distribution.order.title"
          onPress={() => navigate('DistributionOrders')}
        />
        <Entry icon="client" label="distribution.customer.title" onPress={() => navigate('DistributionCustomer')} />
        <Entry
          icon="leaderboard"
          label="distribution.rankList.title"
          onPress={() => navigate('DistributionRankList')}
        />
        <Entry
          icon="shop"
          label="distribution.shop.myShop"
          onPress={() => navigate('DistributionShop', {shopId: shop?.id})}
        />
        <Entry
          icon="subordinate"
          label="distribution.subordinate.title"
          onPress={() => navigate('DistributionMySubordinate')}
        />
        <Entry icon="invitation" label="distribution.invitation.title" isBusy={isInviting} onPress={invite} />
      </View>
    </Section>
  )
}

interface EntryProps {
  icon: IconType
  label: MessageId
  /**
   * Left out by the entries that only navigate. Here it is just handed on as `aria-busy`; the
   * press handler stays attached.
   */
  isBusy?: boolean
  onPress: () => void
}

/**
 * The press is wrapped so that the touch event isn't passed on as an argument to handlers such as
 * `enter` and `invite`. A label may take two lines before it is cut.
 */
const Entry = ({icon, label, isBusy, onPress}: EntryProps) => (
  <Touchable aria-busy={isBusy} style={styles.entry} onPress={() => onPress()}>
    <Icon type={icon} size="big" color={themes.$darkGray} />
    <Text numberOfLines={2} style={styles.entryLabel}>
      {t(label)}
    </Text>
  </Touchable>
)
