import {getApiBasicUserCertificationDefault} from '@/api/basic/certification'
import {t} from '@/services/intl'
import {NavigationService, createStillShown} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
import {needsPrescription} from '@/utils/medicine'

/** Says that a medicine needs a proved name, and shows the way. */
export const askForCertification = () =>
  showConfirmDialog(
    t('user.certification.need.title'),
    t('user.certification.need.text'),
    () => NavigationService.navigate('CreateCertification'),
    {okText: t('user.certification.need.action')},
  )

/**
 * Whether the user may buy such a medicine, and is still on the page to do it. Who has not proved a name yet is shown the way.
 */
export async function checkUserCertification(medicineType?: string | null) {
  if (!needsPrescription(medicineType)) return true
  const isStillShown = createStillShown()
  const person = await getApiBasicUserCertificationDefault()
  if (!(await isStillShown())) return false
  if (person && person.realVerified !== '0') return true
  askForCertification()
  return false
}
