import {ScrollView} from 'react-native'
import {PageContainer} from '@/components/common/page-container'
import {useAutoMemberCard} from '@/components/member/use-auto-member-card'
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
import {useOverview, useStaffStatus} from './use-overview'

export default function UserCenter() {
  useLocationConsent()
  const isLookingForMerchant = useMerchantLookup()
  const isStaffStatusOpen = useStaffStatus()
  const overview = useOverview()
  const {hasCard, memberCardInfo} = useAutoMemberCard()
  const {user, memberInfo} = useCommonData()
  const isPaid = memberInfo.paidServiceRecord?.paidServiceRecordStatusDict === 'ENABLED'

  return (
    <PageContainer trackTitle="User Center" name={t('member.basic.my')} forceInset={{bottom: 'never'}}>
      <ScrollView contentContainerStyle={styles.content}>
        <Backdrop isPaid={isPaid} />
        <TopBar isPaid={isPaid} unreadCount={overview?.unreadCount} />
        <Profile isPaid={isPaid} />
        <Counters
          isPaid={isPaid}
          isLoaded={!user.id || !!overview} // Guests have nothing to count.
          {...overview?.personal}
          couponCount={overview?.couponCount}
        />
        <MemberCard
          presence={hasCard}
          card={memberCardInfo}
          beanAccount={overview?.beanAccount}
          isLookingForMerchant={isLookingForMerchant}
        />
        <Community />
        <Orders stats={overview?.orderStats} />
        <HealthServices hasCard={!!hasCard.hasCardInfo} demandCount={overview?.demandCount} />
        <StaffServices isPending={isLookingForMerchant || isStaffStatusOpen} />
        <Footer />
      </ScrollView>
      <ClockGround isPaid={isPaid} />
    </PageContainer>
  )
}
