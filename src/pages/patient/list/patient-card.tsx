/*
 * Draws one patient as a card: the name and a line of facts above, the default mark and the edit
 * button below. Name and certificate number are shown only through the mask helpers, and the
 * dialog gets that same text. The card holds no state: the parent says which patient is the
 * default and makes the change.
 */
import {View} from 'react-native'
import type {Patient} from '@/api/basic/patient'
import {CardFoot} from '@/components/common/card-foot'
import {Section} from '@/components/common/section'
import {nameGender} from '@/components/pharmacy/controls/gender'
import {RealNameTag} from '@/components/pharmacy/real-name-tag'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
import {getAge} from '@/utils/identity-card'
import {maskIdNumber, maskRealName} from '@/utils/mask'
import {styles} from './style'

interface Props {
  patient: Patient
  isDefault: boolean
  /**
   * Handed to the confirm dialog, so a press alone doesn't call it. A card that is the default
   * already opens no dialog.
   */
  onMakeDefault: () => void
}

export function PatientCard({patient, isDefault, onMakeDefault}: Props) {
  const {id, name, certificateNumber: number} = patient
  const age = getAge(number)
  // Falsy entries drop out before the join, so a missing age, or an age of 0, leaves no double
  // space.
  const facts = [nameGender(number), age && t('trade.prescription.patient.age', {age}), maskIdNumber(number)]
    .filter(Boolean)
    .join(' ')
  const about = `${maskRealName(name)}\n${facts}`
  return (
    <Section flush>
      <View style={styles.facts}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.name}>
            {maskRealName(name)}
          </Text>
          <RealNameTag patient={patient} />
        </View>
        <Text style={styles.text}>{facts}</Text>
      </View>
      <CardFoot
        about={about}
        text={t('patient.list.default')}
        isDefault={isDefault}
        onMakeDefault={() =>
          isDefault || showConfirmDialog(t('patient.list.makeDefault'), undefined, onMakeDefault, {about})
        }
        onEdit={() => NavigationService.navigate('PatientEdit', {type: 'edit', id})}
      />
    </Section>
  )
}
