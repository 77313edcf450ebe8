import {Modal} from '@/kit/modal'
import {askForCertification} from '@/services/certification'
import {t} from '@/services/intl'

const LIMIT_REACHED = 'LIMIT_REACHED'

export const isLimitReached = (flag: string) => flag.includes(LIMIT_REACHED)

function getReason(flag: string) {
  // A separator and a message may follow.
  if (isLimitReached(flag)) {
    return flag.slice(LIMIT_REACHED.length + 1) || t('item.limit.reached')
  }
  return t(flag === 'YELLOW' ? 'item.limit.often' : 'item.limit.odd')
}

/**
 * Whether one person may buy so much of a medicine, by the backend's answer. Else says why not. "YELLOW" is a warning:
 * where it isn't a refusal, `goOn` follows once the buyer has read it.
 */
export function checkProduct(flag: string, goOn?: () => void) {
  if (flag === 'GREEN') return true
  if (flag === 'NO_ADULT') askForCertification()
  else {
    const onPress = (close: () => void) => {
      close()
      if (flag === 'YELLOW') goOn?.()
    }
    Modal.alert({
      title: t('common.modal.tipTitle'),
      remark: getReason(flag),
      actions: [{text: t('common.modal.determineBtn'), style: {color: '#63B7AD'}, onPress}],
    })
  }
  return false
}
