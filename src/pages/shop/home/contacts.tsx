/*
 * Lists the people of a store whom a shopper can ask, pharmacists first and customer service after
 * them. A press opens the contact page with the store's id and the person, marked with isService,
 * so that the page can tell the two groups apart.
 */
import type {ShopDetail, StoreContact} from '@/api/item/shop'
import {NoData} from '@/components/common/no-data'
import {Section, Sections} from '@/components/common/section'
import {Button} from '@/kit/button'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {createStyle} from '@/utils/style'
import {StaffMember} from '../shared/staff-member'

const styles = createStyle({
  ask: {alignSelf: 'flex-end', minWidth: 84},
})

export function StoreContacts({id: shopId, doctors, customers, name: storeName}: ShopDetail) {
  // Null, undefined and empty lists count the same. One person in either list is enough to show
  // the sections.
  if (!doctors?.length && !customers?.length) return <NoData kind="people" text={t('shop.staff.none')} />
  // The contact's own name wins, and the store's name replaces it only when it is null or
  // undefined. The card below shows another field, pharmacistName.
  const ask = (person: StoreContact, isService: boolean) =>
    NavigationService.push('ContactPharmacist', {
      shopId,
      person: {...person, name: person.name ?? storeName, isService},
    })

  // The keys go by position, so a contact needs no id of its own.
  return (
    <Sections>
      {doctors?.map((person, index) => (
        <Person key={`pharmacist ${index}`} isService={false} person={person} onAsk={() => ask(person, false)} />
      ))}
      {customers?.map((person, index) => (
        <Person key={`service ${index}`} isService person={person} onAsk={() => ask(person, true)} />
      ))}
    </Sections>
  )
}

interface PersonProps {
  person: StoreContact
  isService: boolean
  onAsk: () => void
}

const Person = ({person, isService, onAsk}: PersonProps) => (
  <Section>
    <StaffMember
      name={person.pharmacistName}
      isService={isService}
      text={person.pharmacistProfile ?? t('shop.staff.noProfile')}
    />
    <Button type="secondary" size="small" capsule style={styles.ask} onPress={onAsk}>
      {t('shop.staff.ask')}
    </Button>
  </Section>
)
