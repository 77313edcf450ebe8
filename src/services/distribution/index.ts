import {DISTRIBUTOR_APPLY_STATUS} from '@/constants/distribution'
import {Toast} from '@/kit/toast'
import {getCommonData} from '@/services/common-data'
import {t} from '@/services/intl'

/** Leads to where the user stands on the way to selling for a commission: form, result, or the distributor's page. */
export function openDistribution(open: (path: string) => void) {
  const {id, status} = getCommonData().distributorInfo
  const {frozen, audit, auditFail} = DISTRIBUTOR_APPLY_STATUS
  if (status === frozen) Toast.info(t('distribution.distributor.privilegesHaveBeenFrozen'))
  else if (id) open('/distribution/profile')
  else if (status === audit || status === auditFail) open('/distribution/audit')
  else open('/distribution/apply')
}
