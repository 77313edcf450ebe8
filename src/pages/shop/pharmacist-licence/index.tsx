/*
 * Shows the registration certificate of one pharmacist below a decorative banner. The person comes
 * from `useStorePerson`, and the picture gets its watermark here before `Certificate` receives it.
 * Without a picture a small message takes its place, while the banner stays.
 */
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {themes} from '@/constants/themes'
import {NativeLinearGradient} from '@/kit/gradient'
import {t} from '@/services/intl'
import {watermarked} from '@/utils/picture-url'
import {Certificate} from '../shared/certificate'
import {useStorePerson} from '../shared/use-store-person'
import {styles} from './style'

export default function PharmacistLicence() {
  const {person} = useStorePerson()
  // Nothing is drawn, not even the title, as long as there is no person, since all that follows
  // reads from it.
  if (!person) return null
  // The type of watermark is `registration` here, unlike in the store's list of certificates,
  // which uses `licence` for the same picture.
  const {pharmacistNo, registrationCertificate: picture} = person
  return (
    <PageContainer title={t('shop.staff.licenceTitle')}>
      <Sections>
        <NativeLinearGradient colors={['#D3ECE8', '#FFFFFF']} style={styles.banner}>
          <View style={styles.disc}>
            <Icon type="yuangongrenzheng" size={48} color={themes.$white} />
          </View>
        </NativeLinearGradient>
        {picture ? (
          <Certificate
            name={t('shop.licences.pharmacist')}
            code={pharmacistNo}
            pictures={[watermarked.registration(picture)]}
          />
        ) : (
          <Section>
            <NoData text={t('shop.staff.noLicence')} size="small" />
          </Section>
        )}
      </Sections>
    </PageContainer>
  )
}
