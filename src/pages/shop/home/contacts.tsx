import type {Pharmacist, ShopDetail, StoreContact} from '@/api/item/shop'
import {NoData} from '@/components/common/no-data'
import {Section, Sections} from '@/components/common/section'
import {Button} from '@/kit/button'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {markCertificate} from '@/utils/picture-url'
import {createStyle} from '@/utils/style'
import {StaffMember} from '../shared/staff-member'

const styles = createStyle({
  ask: {alignSelf: 'flex-end', minWidth: 84},
})

/** Who answers questions in a store: its pharmacists first. */
export function StoreContacts({doctors, customers, name: storeName}: ShopDetail) {
  if (!doctors?.length && !customers?.length) return <NoData kind="people" text={t('shop.staff.none')} />
  const factsOf = ({name, pharmacistName, pharmacistDimensionalBarcode, pharmacistProfile}: StoreContact) => ({
    barcode: pharmacistDimensionalBarcode,
    pharmacistName,
    name: name ?? storeName,
    desc: pharmacistProfile ?? t('shop.staff.noProfile'),
  })
  const askPharmacist = (person: Pharmacist) =>
    NavigationService.push('ContactPharmacist', {
      ...factsOf(person),
      registrationCertificate: markCertificate.registration(person.registrationCertificate),
      pharmacistCertificate: markCertificate.pharmacist(person.pharmacistCertificate),
      pharmacistNo: person.pharmacistNo,
    })
  const askService = (person: StoreContact) =>
    NavigationService.push('ContactPharmacist', {...factsOf(person), fromCustomerService: true})

  return (
    <Sections>
      {doctors?.map((person, index) => (
        <Person key={`pharmacist ${index}`} isService={false} person={person} onAsk={() => askPharmacist(person)} />
      ))}
      {customers?.map((person, index) => (
        <Person key={`service ${index}`} isService person={person} onAsk={() => askService(person)} />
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
