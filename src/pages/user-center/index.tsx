/*
 * Composes the user's own page and gathers the state that several of its sections need. The hooks
 * at the top find the merchant, the staff status, the statistics and the member card; the results
 * go down as props, while the sections read user and merchant data from the shared common data
 * themselves. The sections scroll together over a backdrop, and a strip above them covers the
 * status bar.
 */
import {ScrollView} from 'react-native'
import {getHomeStatInfo} from '@/api/mirb'
import {PageContainer} from '@/components/common/page-container'
import {useAutoMemberCard} from '@/components/member/use-auto-member-card'
import {useAnswer} from '@/hooks/use-answer'
import {useLocationConsent} from '@/hooks/use-location-consent'
import {useMerchantLookup} from '@/hooks/use-merchant-lookup'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {Backdrop, ClockGround} from './backdrop'
import {Community} from './community'
import {Counters} from './counters'
import {Footer} from './footer'
import {MemberCard} from './member-card'
import {Orders} from './orders'
import {Profile} from './profile'
import {HealthServices, StaffServices} from './services'
import {styles} from './style'
import {TopBar} from './top-bar'
import {useStaffStatus} from './use-staff-status'

export default function UserCenter() {
  useLocationConsent()
  // Used twice below: the card shows a placeholder and the staff services wait while the merchant
  // is being looked up.
  const isLookingForMerchant = useMerchantLookup()
  const isStaffStatusOpen = useStaffStatus()
  // Undefined until there is an answer, in which case the counters show dashes and the orders have
  // no badges.
  const stats = useAnswer(getHomeStatInfo).data
  const areaCard = useAutoMemberCard()
  const {user, memberInfo} = useCommonData()
  // Without a record of the paid service this is `false`, so such users get the ordinary colours.
  const isPaid = memberInfo.paidServiceRecord?.paidServiceRecordStatusDict === 'ENABLED'

  // The order of the children matters. `Backdrop` is positioned absolutely and comes first, so the
  // other sections are painted over it, and `ClockGround` follows the scroll view so that it
  // covers what scrolls beneath it.
  return (
    <PageContainer trackTitle="User Center" name={t('member.basic.my')} forceInset={{bottom: 'never'}}>
      <ScrollView contentContainerStyle={styles.content}>
        <Backdrop isPaid={isPaid} />
        <TopBar isPaid={isPaid} />
        <Profile isPaid={isPaid} />
        <Counters
          isPaid={isPaid}
          isLoaded={!user.id || stats !== undefined} // Guests have nothing to count.
          {...stats?.PersonalStats}
          couponCount={stats?.couponStats?.availableQty}
        />
        <MemberCard {...areaCard} isLookingForMerchant={isLookingForMerchant} />
        <Community />
        <Orders stats={stats?.orderStats} />
        {/* Nobody is told to get a card before it is sure that they have none. */}
        <HealthServices hasCard={areaCard.isFailed || areaCard.hasCard.hasCardInfo !== false} />
        <StaffServices isPending={isLookingForMerchant || isStaffStatusOpen} />
        <Footer />
      </ScrollView>
      <ClockGround isPaid={isPaid} />
    </PageContainer>
  )
}
