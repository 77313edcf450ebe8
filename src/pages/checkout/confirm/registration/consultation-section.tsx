import {Section} from '@/components/common/section'

/** The way to a doctor, who has to prescribe it first. */
export const ConsultationSection = () => <Section />
