import type {PrescriptionDemand} from '@/api/item/purchase'
import {Modal} from '@/kit/modal'
import {t} from '@/services/intl'

/** Tells why the pharmacist has refused a prescription. */
export const handleReject = ({rejectionReason}: Pick<PrescriptionDemand, 'rejectionReason'>) =>
  Modal.alert({
    title: t('prescription.action.refusal'),
    remark: rejectionReason || t('trade.order.none'),
    actions: [{text: t('common.modal.determineBtn'), confirm: true, onPress: (close) => close()}],
  })
