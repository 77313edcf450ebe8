import {useState} from 'react'
import {CommonImage} from '@/components/common/image'
import {InfoRow} from '@/components/common/info-row'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {useRouteParams} from '@/hooks/use-route-params'
import {ImageViewer} from '@/kit/image-viewer'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatImgOssPath} from '@/utils/picture-url'
import {StaffMember} from '../shared/staff-member'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    ContactPharmacist: RouteParams['DoctorQualification'] & {
      /** The picture of a code, by which one gets in touch. */
      barcode?: string | null | undefined
      desc?: string | undefined
      /** The store's customer service, in place of a pharmacist. */
      fromCustomerService?: boolean
    }
  }
}

/** Somebody who answers questions in a store, and the code by which one gets in touch. */
export default function ContactPharmacist() {
  const params = useRouteParams<'ContactPharmacist'>({fromCustomerService: 'flag'})
  const {barcode, desc, fromCustomerService: isService = false, ...person} = params
  const {pharmacistName, name, pharmacistNo, registrationCertificate, pharmacistCertificate} = person
  const seeLicences = () =>
    NavigationService.push('DoctorQualification', {
      pharmacistName,
      name,
      pharmacistNo,
      registrationCertificate,
      pharmacistCertificate,
    })

  return (
    <PageContainer title={t(isService ? 'item.actionBar.service' : 'item.share.contactPharmacist')}>
      <Sections>
        <Section>
          <StaffMember name={pharmacistName} isService={isService} text={name} />
          {!isService && !!registrationCertificate && (
            <InfoRow label={t('shop.staff.licences')} onPress={seeLicences} />
          )}
        </Section>
        {!!barcode && <ContactCode url={formatImgOssPath(barcode)} />}
        <Section title={t('shop.staff.profile')}>
          <Text style={styles.profile}>{desc || t('shop.staff.noProfile')}</Text>
        </Section>
      </Sections>
    </PageContainer>
  )
}

function ContactCode({url}: {url: string}) {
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
