import {Section} from '@/components/common/section'
import type {PrescriptionDemand} from '@/services/checkout'

/** Whom an order on prescription is for. */
export const PrescriptionPatientCard = ({demand}: {demand: PrescriptionDemand}) => (
  <Section title={demand.patientInfo?.name} />
)
