import {getApiBasicUserCertificationDefault} from '@/api/basic/certification'
import {t} from '@/services/intl'
import {NavigationService, createStillShown} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
import {needsPrescription} from '@/utils/medicine'

/** `certify` leads to the form for it. By default that is the user's own. */
export const askForCertification = (
  certify = () => NavigationService.navigate('CreateCertification', {isBuyer: true}),
) =>
  showConfirmDialog(t('user.certification.need.title'), t('user.certification.need.text'), certify, {
    okText: t('user.certification.need.action'),
  })

/**
 * Whether the user may buy the medicine, and is still on the page. Without a verified identity, the user is led to the
 * form for it. If the identity was refused, the form corrects it, because the same number can't be added twice. If `wait`
 * rejects, the check ends before the answer has come.
 */
export async function checkUserCertification(
  medicineType?: string | null,
  wait = <Answer>(answer: Promise<Answer>) => answer,
) {
  if (!needsPrescription(medicineType)) return true
  const isStillShown = createStillShown()
  const person = await wait(getApiBasicUserCertificationDefault())
  if (!(await isStillShown())) return false
  if (person && person.realVerified !== '0') return true
  askForCertification(() => NavigationService.navigate('CreateCertification', {id: person?.id, isBuyer: true}))
  return false
}
