import {getApiBasicUserCertificationDefault} from '@/api/basic/certification'
import {NavigationService} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
import {showOTC} from '@/utils/medicine'

const TITLE = '用户实名认证要求'
const REMARK = '根据互联网药品销售要求，购买处方药和特殊用药的用户需进行实名认证，请实名通过后购买药品。'

/** Says that a medicine needs a proved name, and shows the way. */
export const askForCertification = () =>
  showConfirmDialog(TITLE, REMARK, () => NavigationService.navigate('CreateCertification'), {okText: '去实名'})

/** Whether the user may buy such a medicine. Who has not proved a name yet is shown the way. */
export async function checkUserCertification(medicineType?: string | null) {
  if (!showOTC(medicineType)) return true
  const person = await getApiBasicUserCertificationDefault()
  if (person && person.realVerified !== '0') return true
  askForCertification()
  return false
}
