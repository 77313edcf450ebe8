import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {themes} from '@/constants/themes'
import {useRouteParams} from '@/hooks/use-route-params'
import {NativeLinearGradient} from '@/kit/gradient'
import {t} from '@/services/intl'
import {Certificate} from '../shared/certificate'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    DoctorQualification: {
      pharmacistName?: string | null | undefined
      /** The store's. */
      name?: string | undefined
      pharmacistNo?: string | null | undefined
      /** Pictures with a watermark; an empty text if there is none. */
      registrationCertificate?: string | null | undefined
      pharmacistCertificate?: string | null | undefined
    }
  }
}

/** Proves that somebody is a pharmacist. */
export default function PharmacistLicence() {
  const {pharmacistNo, registrationCertificate: picture} = useRouteParams<'DoctorQualification'>()
  return (
    <PageContainer title={t('shop.staff.licenceTitle')}>
      <Sections>
        <NativeLinearGradient colors={['#D3ECE8', '#FFFFFF']} style={styles.banner}>
          <View style={styles.disc}>
            <Icon type="yuangongrenzheng" size={48} color={themes.$white} />
          </View>
        </NativeLinearGradient>
        {picture ? (
          <Certificate name={t('shop.licences.pharmacist')} code={pharmacistNo} pictures={[picture]} />
        ) : (
          <Section>
            <NoData text={t('shop.staff.noLicence')} size="small" />
          </Section>
        )}
      </Sections>
    </PageContainer>
  )
}
