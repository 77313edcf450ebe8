import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    ContactPharmacist: {
      pharmacistName?: string | null | undefined
      /** The store's. */
      name?: string | undefined
      /** The picture of a code, by which one gets in touch. */
      barcode?: string | null | undefined
      desc?: string | undefined
      pharmacistNo?: string | null | undefined
      /** Pictures; an empty text if there is none. */
      registrationCertificate?: string | null | undefined
      pharmacistCertificate?: string | null | undefined
      /** The store's customer service, in place of a pharmacist. */
      fromCustomerService?: boolean
    }
  }
}

export default function ContactPharmacist() {
  return (
    <PageContainer title={t('item.share.contactPharmacist')}>
      <NoData />
    </PageContainer>
  )
}
