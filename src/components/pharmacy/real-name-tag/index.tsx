/*
 * Shows whether a patient's name is verified, as a small tag in one of two colours. `isVerified`
 * alone decides which, and is exported so that other code can apply the same rule.
 */
import type {Patient} from '@/api/basic/patient'
import {Tag} from '@/kit/tag'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'

/** Only patients with a verified name can get prescription medicine. */
export const isVerified = ({realVerified}: Pick<Patient, 'realVerified'>) => realVerified === '1'

/**
 * Anything but the text '1' gets the second tag, a missing value included.
 */
export const RealNameTag = ({patient}: {patient: Pick<Patient, 'realVerified'>}) =>
  isVerified(patient) ? (
    <Tag viewStyle={styles.verified} textStyle={styles.verifiedText}>
      {t('patient.verified')}
    </Tag>
  ) : (
    <Tag viewStyle={styles.open} textStyle={styles.openText}>
      {t('patient.notVerified')}
    </Tag>
  )

const styles = createStyle({
  verified: {flexShrink: 0, alignSelf: 'center', backgroundColor: '$tagYellowBg'},
  verifiedText: {color: '#8A5200'},
  open: {flexShrink: 0, alignSelf: 'center', backgroundColor: '$tagInvalidBg'},
  openText: {color: '$colorTextSecondary'},
})
