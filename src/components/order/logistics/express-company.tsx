/*
 * Draws a card with the delivery company and the tracking number. Only the number is marked for
 * copying, and either value may be missing.
 */
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {t} from '@/services/intl'

interface Props {
  name?: string | null
  /** The tracking number. */
  code?: string | null
}

export const ExpressCompany = ({name, code}: Props) => (
  <Section>
    <InfoRow label={t('common.expressCompany.company')} value={name} />
    <InfoRow label={t('common.expressCompany.trackingCode')} value={code} copy />
  </Section>
)
