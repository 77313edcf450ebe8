/*
 * Shows for whom an ordered prescription was written: name, age and sex, diseases, and the
 * guardian if there is one. Ages and sexes aren't fields of the demand but are worked out from the
 * identity numbers. If the prescription has pictures, the section's title opens them.
 */
import {InfoRow} from '@/components/common/info-row'
import {NameLine} from '@/components/common/name-line'
import {Section} from '@/components/common/section'
import {nameGender} from '@/components/pharmacy/controls/gender'
import {Text} from '@/kit/text'
import type {OrderedPrescription} from '@/services/checkout'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {getAge} from '@/utils/identity-card'
import {createStyle} from '@/utils/style'

export function PrescriptionPatientCard({demand}: {demand: OrderedPrescription}) {
  const {patientInfo, preScImageListByObs: pictures, purchaseDetailId: id} = demand
  const {name, id_no, diseases_names, guardianName, guardianCertificateNumber} = patientInfo ?? {}
  // Needs both a picture and an id. Otherwise `view` is `undefined`, which takes away the title's
  // text and its press handler together, so no link leads nowhere.
  const view = pictures?.length && id !== undefined ? () => NavigationService.push('PrescriptionView', {id}) : undefined
  return (
    <Section
      title={t('trade.prescription.patient.title')}
      extra={view && t('prescription.action.view')}
      onTitlePress={view}
    >
      <NameLine name={name} fact={ageAndSexOf(id_no)} style={styles.person} />
      {!!diseases_names?.length && (
        <Text numberOfLines={4} style={styles.diseases}>
          {diseases_names.join(t('common.separator'))}
        </Text>
      )}
      {!!guardianName && (
        <InfoRow
          label={t('trade.prescription.patient.guardian')}
          value={[guardianName, ageAndSexOf(guardianCertificateNumber)].filter(Boolean).join(' ')}
        />
      )}
    </Section>
  )
}

/**
 * Joins what the number can tell, such as age and sex with a space between them. A part that is
 * empty is dropped with its space, and if both are, the result is an empty text, which the
 * guardian's row drops in turn.
 */
function ageAndSexOf(idNumber: string | null | undefined) {
  const age = getAge(idNumber)
  return [age && t('trade.prescription.patient.age', {age}), nameGender(idNumber)].filter(Boolean).join(' ')
}

const styles = createStyle({
  person: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  diseases: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
})
