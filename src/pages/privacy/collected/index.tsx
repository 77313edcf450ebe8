import {useEffect} from 'react'
import {InfoRow} from '@/components/common/info-row'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import type {MessageId} from '@/locales/zh-cn'
import {refresh, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import type {PlainRoute} from '@/services/navigation/types'
import {categories} from '../shared/categories'
import type {Category} from '../shared/categories'
import {useCounts} from './counts'

/** A category that the app uses on the phone: the next page tells how often. */
const OnPhone = ({type}: {type: Category}) => (
  <InfoRow label={t(categories[type].name)} onPress={() => NavigationService.navigate('PersonalInfoDetail', {type})} />
)

interface KeptProps {
  title: MessageId
  /** Nothing where nobody counts. */
  count?: number | string
  /** What it was collected for. */
  note: MessageId
  to: PlainRoute
}

/** A category that the backend keeps, with the page that manages it. */
const Kept = ({title, count, note, to}: KeptProps) => (
  <InfoRow
    label={t(title)}
    hint={t(note)}
    value={count === undefined ? undefined : t('privacy.collected.count', {count})}
    onPress={() => NavigationService.navigate(to)}
  />
)

/** Everything that the mall knows of the user. */
export default function PersonalInfoList() {
  const {id} = useCommonData().user
  useEffect(() => {
    if (id) void refresh('cartCount')
  }, [id])
  const {cards, people, demands, addresses, orders, favourites, evaluations, cart} = useCounts()

  return (
    <PageContainer title={t('user.document.collected')}>
      <Sections>
        <Section title={t('privacy.collected.ofUser')}>
          <OnPhone type="avatar" />
          <OnPhone type="nickname" />
          <OnPhone type="birthday" />
          <OnPhone type="gender" />
          <OnPhone type="mobile" />
          <Kept title="privacy.collected.cards" count={cards} note="privacy.collected.cards.note" to="MemberCardList" />
          <Kept
            title="privacy.collected.identity"
            count={people}
            note="privacy.collected.medicine.note"
            to="UserCertification"
          />
        </Section>
        <Section title={t('privacy.collected.ofHealth')}>
          <Kept
            title="privacy.collected.history"
            count={demands}
            note="privacy.collected.medicine.note"
            to="PrescriptionList"
          />
          <Kept
            title="privacy.collected.symptoms"
            count={demands}
            note="privacy.collected.medicine.note"
            to="PrescriptionList"
          />
          <Kept
            title="privacy.collected.patients"
            count={people}
            note="privacy.collected.medicine.note"
            to="UserCertification"
          />
        </Section>
        <Section title={t('privacy.collected.ofOrders')}>
          <Kept
            title="privacy.collected.addresses"
            count={addresses}
            note="privacy.collected.addresses.note"
            to="AddressManage"
          />
          <Kept title="privacy.collected.orders" count={orders} note="privacy.collected.orders.note" to="Orders" />
          <Kept title="privacy.collected.cart" count={cart} note="privacy.collected.cart.note" to="TabCart" />
          <Kept
            title="privacy.collected.favourites"
            count={favourites}
            note="privacy.collected.favourites.note"
            to="MyCollection"
          />
          <Kept title="privacy.collected.searches" note="privacy.collected.searches.note" to="SearchPop" />
          <Kept
            title="privacy.collected.reviews"
            count={evaluations}
            note="privacy.collected.reviews.note"
            to="CommentList"
          />
        </Section>
        <Section title={t('privacy.collected.others')}>
          <OnPhone type="useImage" />
          <OnPhone type="usePosition" />
          <OnPhone type="phoneState" />
        </Section>
      </Sections>
    </PageContainer>
  )
}
