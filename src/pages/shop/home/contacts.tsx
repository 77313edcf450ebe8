import {View} from 'react-native'
import type {Pharmacist, ShopDetail, StoreContact} from '@/api/item/shop'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {NoData} from '@/components/common/no-data'
import {Section, Sections} from '@/components/common/section'
import {themes} from '@/constants/themes'
import {Button} from '@/kit/button'
import {Tag} from '@/kit/tag'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {markCertificate} from '@/utils/picture-url'
import {createStyle} from '@/utils/style'

const styles = createStyle({
  person: {flexDirection: 'row', gap: 12},
  portrait: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
    backgroundColor: '$primaryTint',
  },
  beside: {flex: 1, gap: 4},
  nameRow: {flexDirection: 'row', alignItems: 'center', gap: 6},
  name: {flexShrink: 1, fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  tag: {height: 18, paddingHorizontal: 5, borderRadius: 4, backgroundColor: '$primaryColor'},
  tagText: {fontSize: 11, lineHeight: 18, color: '$white'},
  profile: {fontSize: 13, lineHeight: 19, color: '$colorTextSecondary'},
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
        <Person
          key={`pharmacist ${index}`}
          icon="doctor"
          tag={t('shop.staff.pharmacist')}
          person={person}
          onAsk={() => askPharmacist(person)}
        />
      ))}
      {customers?.map((person, index) => (
        <Person
          key={`service ${index}`}
          icon="customer-service"
          tag={t('shop.staff.service')}
          person={person}
          onAsk={() => askService(person)}
        />
      ))}
    </Sections>
  )
}

interface PersonProps {
  person: StoreContact
  icon: IconType
  tag: string
  onAsk: () => void
}

const Person = ({person, icon, tag, onAsk}: PersonProps) => (
  <Section>
    <View style={styles.person}>
      <View style={styles.portrait}>
        <Icon type={icon} size={28} color={themes.$primaryDeep} />
      </View>
      <View style={styles.beside}>
        <View style={styles.nameRow}>
          <Text numberOfLines={1} style={styles.name}>
            {person.pharmacistName}
          </Text>
          <Tag viewStyle={styles.tag} textStyle={styles.tagText}>
            {tag}
          </Tag>
        </View>
        <Text numberOfLines={2} style={styles.profile}>
          {person.pharmacistProfile ?? t('shop.staff.noProfile')}
        </Text>
      </View>
    </View>
    <Button type="secondary" size="small" capsule style={styles.ask} onPress={onAsk}>
      {t('shop.staff.ask')}
    </Button>
  </Section>
)
