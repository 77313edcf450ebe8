/*
 * Shows the buyer's patients as cards of which one can be chosen, and the health answers that go
 * to the doctor. A press on a verified patient reports them through `onChoose`; anybody else is
 * sent through certification first. Adding and editing happen on the `PatientEdit` page, so
 * nothing here changes a record itself. `askToCheckHealth` shows the same text as `Health`, but as
 * a question that `usePatients` asks before a request goes out.
 */
import {View} from 'react-native'
import type {Patient} from '@/api/basic/patient'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {Section} from '@/components/common/section'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {nameGender} from '@/components/pharmacy/controls/gender'
import {isVerified, RealNameTag} from '@/components/pharmacy/real-name-tag'
import {themes} from '@/constants/themes'
import type {useAnswer} from '@/hooks/use-answer'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {askForCertification} from '@/services/certification'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {askYesNo} from '@/utils/dialogs'
import {nameHealth} from './health'
import {heading} from './heading'
import {styles} from './style'

interface Props {
  /**
   * The whole answer and not just its rows, because the section also needs `isPending` to hold
   * back the note until loading has ended.
   */
  patients: ReturnType<typeof useAnswer<Patient[] | null>>
  /**
   * While this is undefined, no card is checked.
   */
  chosenId: number | undefined
  hasSeveralGoods: boolean
  /**
   * For somebody unverified this runs inside the callback of `askForCertification`, not at the
   * press.
   */
  onChoose: (patient: Patient) => void
}

const add = () => NavigationService.navigate('PatientEdit', {type: 'add'})
export const editPatient = ({id}: Patient) => NavigationService.navigate('PatientEdit', {type: 'edit', id})

/** Whoever isn't verified yet becomes the patient as soon as their name has been corrected. */
const verify = (patient: Patient, onChoose: Props['onChoose']) =>
  askForCertification(() => {
    // `choose` in `usePatients` keeps just the id, and `findIn` there passes over unverified
    // patients. So a choice made before the correction takes effect once the loaded record is
    // verified.
    onChoose(patient)
    editPatient(patient)
  })

/** Asks the buyer to check what the doctor will read about the patient. */
export const askToCheckHealth = (patient: Patient) =>
  askYesNo(t('consultation.health.check'), undefined, {
    about: patient.name,
    okText: t('consultation.submit'),
    children: <Text style={[styles.health, styles.toCheck]}>{nameHealth(patient)}</Text>,
  })

/**
 * A press on a card decides between `onChoose` and `verify` at that moment, from the row that is
 * shown. The note below the cards leaves out its first line when there is just one medicine, since
 * `filter(Boolean)` drops the `false`.
 */
export const Patients = ({patients, chosenId, hasSeveralGoods, onChoose}: Props) => (
  <Section
    title={heading(t('consultation.patient'), {isRequired: true})}
    extra={t('consultation.addPatient')}
    onTitlePress={add}
  >
    <Answered
      answer={patients}
      size="small"
      skeleton={
        <Skeleton fits style={styles.patients}>
          <SkeletonBlock style={styles.patientSkeleton} />
          <SkeletonBlock style={styles.patientSkeleton} />
        </Skeleton>
      }
      empty={
        <NoData
          size="small"
          kind="people"
          text={t('patient.list.empty')}
          actions={[{text: t('patient.list.add'), onPress: add}]}
        />
      }
    >
      {(rows) => (
        <View role="radiogroup" aria-label={t('consultation.patient')} style={styles.patients}>
          {rows.map((patient) => (
            <PatientCard
              key={patient.id}
              patient={patient}
              isChosen={patient.id === chosenId}
              onPress={() => (isVerified(patient) ? onChoose(patient) : verify(patient, onChoose))}
            />
          ))}
        </View>
      )}
    </Answered>
    {!patients.isPending && (
      <Text style={styles.note}>
        {[hasSeveralGoods && t('consultation.onePatient'), t('consultation.acknowledged')].filter(Boolean).join('\n')}
      </Text>
    )}
  </Section>
)

/** What the doctor reads about the chosen patient. */
export const Health = ({patient}: {patient: Patient}) => (
  <Section title={t('patient.form.health')} extra={t('common.action.edit')} onTitlePress={() => editPatient(patient)}>
    <Text style={styles.health}>{nameHealth(patient)}</Text>
  </Section>
)

/**
 * Choosing and editing are two neighbouring touchables, not nested ones, so a press on the pencil
 * doesn't also choose the patient. The age is compared with null, so a baby of 0 still gets an
 * age, while a missing one leaves just the gender.
 */
function PatientCard({patient, isChosen, onPress}: {patient: Patient; isChosen: boolean; onPress: () => void}) {
  const {name, certificateNumber, age} = patient
  // Read from the number, because the gender in the record may be outdated after a correction.
  const gender = nameGender(certificateNumber)
  return (
    <View style={[styles.patient, isChosen && styles.chosenPatient]}>
      <Touchable role="radio" aria-checked={isChosen} style={styles.who} onPress={onPress}>
        <View style={styles.person}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <RealNameTag patient={patient} />
        </View>
        <Text style={styles.facts}>
          {[gender, age != null && t('trade.prescription.patient.age', {age})].filter(Boolean).join(' ')}
        </Text>
      </Touchable>
      <Touchable
        aria-label={t('consultation.editPatient', {name})}
        style={styles.edit}
        onPress={() => editPatient(patient)}
      >
        <KitIcon name="edit1" size={16} color={themes.$colorIconBase} />
      </Touchable>
    </View>
  )
}
