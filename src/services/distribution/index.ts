import {isEmptyObject} from 'es-toolkit/predicate/isEmptyObject'
import {DISTRIBUTOR_APPLY_STATUS} from '@/constants/distribution'
import {Toast} from '@/kit/toast'
import {getCommonData, refresh, useCommonData} from '@/services/common-data'
import {slots} from '@/services/common-data/slots'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

/**
 * Opens the page for the user's progress as a distributor: the application form, its result, or the distributor's own
 * page.
 */
export function openDistribution(verb: 'navigate' | 'replace' = 'navigate') {
  const {id, status} = getCommonData().distributorInfo
  const {frozen, audit, auditFail} = DISTRIBUTOR_APPLY_STATUS
  const open = NavigationService[verb]
  if (status === frozen) {
    Toast.info(t('distribution.distributor.privilegesHaveBeenFrozen'))
    // The freeze may have been lifted since the app's start. Then the next press opens the distributor's page.
    void reloadDistributor().catch(() => {})
  } else if (id) open('DistributionProfile')
  else if (status === audit || status === auditFail) open('DistributionAudit')
  else open('DistributionApply')
}

/** The id under which the user earns a commission. A frozen distributor keeps theirs, but earns nothing. */
export function useSellerId() {
  const {id, status} = useCommonData().distributorInfo
  return status === DISTRIBUTOR_APPLY_STATUS.frozen ? undefined : id
}

/**
 * Asks again for the distributor's record, and writes it into the slot. An empty answer is ignored, because the app
 * would then treat a distributor as an ordinary shopper. A failure rejects without a message.
 */
export async function reloadDistributor() {
  const {user} = getCommonData()
  const record = await slots.distributorInfo.load({quiet: true})
  const isSameUser = getCommonData().user.id === user.id
  if (isSameUser && !isEmptyObject(record)) await refresh('distributorInfo', record)
  return getCommonData().distributorInfo
}
