/*
 * Shows one person of a store, either a pharmacist or customer service, with a contact code and a
 * profile. `useStorePerson` provides the person and the store's id, and both are passed on to the
 * page with the qualification. `isService` decides the title and whether the row with the licences
 * may appear.
 */
import {useState} from 'react'
import {CommonImage} from '@/components/common/image'
import {InfoRow} from '@/components/common/info-row'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {ImageViewer} from '@/kit/image-viewer'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {StaffMember} from '../shared/staff-member'
import {useStorePerson} from '../shared/use-store-person'
import {styles} from './style'

export default function ContactPharmacist() {
  const {shopId, person} = useStorePerson()
  // The page stays empty without a person, so the code below can read its fields without further
  // checks.
  if (!person) return null
  const {isService = false, pharmacistDimensionalBarcode: code, registrationCertificate} = person
  // `!!` matters for the texts: an empty one would otherwise become the child itself, and React
  // Native doesn't allow text outside a `Text`. The licences need a certificate to show, so their
  // row is left out without one.
  return (
    <PageContainer title={t(isService ? 'item.actionBar.service' : 'item.share.contactPharmacist')}>
      <Sections>
        <Section>
          <StaffMember name={person.pharmacistName} isService={isService} text={person.name} />
          {!isService && !!registrationCertificate && (
            <InfoRow
              label={t('shop.staff.licences')}
              onPress={() => NavigationService.push('DoctorQualification', {shopId, person})}
            />
          )}
        </Section>
        {!!code && <ContactCode url={code} />}
        <Section title={t('shop.staff.profile')}>
          <Text style={styles.profile}>{person.pharmacistProfile || t('shop.staff.noProfile')}</Text>
        </Section>
      </Sections>
    </PageContainer>
  )
}

/**
 * Shows the code small, with a caption, and opens it in the image viewer on a press.
 */
function ContactCode({url}: {url: string}) {
  // The viewer is mounted only while this is true, so closing it must set the state back, or it
  // would stay open.
  const [isLarge, setLarge] = useState(false)
  return (
    <Section title={t('shop.staff.code')}>
      <Touchable aria-label={t('shop.staff.enlarge')} style={styles.code} onPress={() => setLarge(true)}>
        <CommonImage source={{uri: url}} style={styles.picture} />
        <Text style={styles.caption}>{t('shop.staff.scan')}</Text>
      </Touchable>
      {isLarge && <ImageViewer data={[{url}]} onClose={() => setLarge(false)} />}
    </Section>
  )
}
