/*
 * Lists the personal data that the mall collects, grouped by user, health, orders and others.
 * There are two kinds of rows: `OnPhone` leads to the page about that category, and `Kept` shows a
 * number of records and leads to the page where they are managed. All numbers come from one call
 * of `useCounts` and are handed to the rows. The cart's number is refreshed here, because
 * `useCounts` only reads it.
 */
import {useEffect} from 'react'
import {InfoRow} from '@/components/common/info-row'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {refresh, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import type {PlainRoute} from '@/services/navigation/types'
import {categories} from '../shared/categories'
import type {Category} from '../shared/categories'
import {useCounts} from './counts'

/** A category that the app uses on the phone. The next page tells how often. */
const OnPhone = ({type}: {type: Category}) => (
  <InfoRow label={t(categories[type].name)} onPress={() => NavigationService.navigate('PersonalInfoDetail', {type})} />
)

/**
 * The explanations under the rows. Several rows share 'medicine', so there are fewer notes than
 * names.
 */
type Note = 'cards' | 'medicine' | 'addresses' | 'orders' | 'cart' | 'favourites' | 'searches' | 'reviews'

interface KeptProps {
  /**
   * Name and note become parts of message ids, such as `privacy.collected.cards` and
   * `privacy.collected.cards.note`. Renaming one means renaming its messages too.
   */
  name: Exclude<Note, 'medicine'> | 'identity' | 'history' | 'symptoms' | 'patients'
  note: Note
  /**
   * Left out where no number is known at all, as for the searches; the row then has no value. An
   * unanswered count is '-' instead, and is still shown.
   */
  count?: number | string
  /**
   * The row navigates with the name alone, so the target must open without parameters.
   */
  to: PlainRoute
}

/** A category that the backend keeps. The row opens the page on which the user manages it. */
const Kept = ({name, note, count, to}: KeptProps) => (
  <InfoRow
    label={t(`privacy.collected.${name}`)}
    hint={t(`privacy.collected.${note}.note`)}
    value={count === undefined ? undefined : t('privacy.collected.count', {count})}
    onPress={() => NavigationService.navigate(to)}
  />
)

export default function PersonalInfoList() {
  const {id} = useCommonData().user
  // Guests have no id and are skipped. The effect depends on the id, so the number is asked for
  // again once somebody has logged in or the user has changed.
  useEffect(() => {
    if (id) void refresh('cartCount')
  }, [id])
  // `demands` feeds two rows, history and symptoms, so both show the same number after a single
  // request.
  const {cards, certified, patients, demands, addresses, orders, favourites, evaluations, cart} = useCounts()

  return (
    <PageContainer title={t('user.document.collected')}>
      <Sections>
        <Section title={t('privacy.collected.ofUser')}>
          <OnPhone type="avatar" />
          <OnPhone type="nickname" />
          <OnPhone type="birthday" />
          <OnPhone type="gender" />
          <OnPhone type="mobile" />
          <Kept name="cards" note="cards" count={cards} to="MemberCardList" />
          <Kept name="identity" note="medicine" count={certified} to="UserCertification" />
        </Section>
        <Section title={t('privacy.collected.ofHealth')}>
          <Kept name="history" note="medicine" count={demands} to="PrescriptionList" />
          <Kept name="symptoms" note="medicine" count={demands} to="PrescriptionList" />
          <Kept name="patients" note="medicine" count={patients} to="PatientList" />
        </Section>
        <Section title={t('privacy.collected.ofOrders')}>
          <Kept name="addresses" note="addresses" count={addresses} to="AddressManage" />
          <Kept name="orders" note="orders" count={orders} to="Orders" />
          <Kept name="cart" note="cart" count={cart} to="TabCart" />
          <Kept name="favourites" note="favourites" count={favourites} to="MyCollection" />
          <Kept name="searches" note="searches" to="SearchPop" />
          <Kept name="reviews" note="reviews" count={evaluations} to="CommentList" />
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
