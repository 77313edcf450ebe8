import type {PrescriptionDemand} from '@/api/item/purchase'
import {t} from '@/services/intl'
import {errorModal} from '@/utils/dialogs'

/** Tells why the pharmacist has refused a prescription. */
export const handleReject = ({rejectionReason}: Pick<PrescriptionDemand, 'rejectionReason'>) =>
  errorModal(t('prescription.action.refusal'), rejectionReason || t('trade.order.none'))
