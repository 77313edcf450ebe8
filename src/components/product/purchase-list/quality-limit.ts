import {themes} from '@/constants/themes'
import {Modal} from '@/kit/modal'
import {askForCertification} from '@/services/certification'
import {t} from '@/services/intl'

const LIMIT_REACHED = 'LIMIT_REACHED'

const isLimitReached = (flag: string) => flag.includes(LIMIT_REACHED)

/** These refuse the purchase before anything else is asked. */
export const isBarred = (flag: string) => flag === 'NO_ADULT' || isLimitReached(flag)

/** What holds for all lines together: the last one that refuses, or else a warning. */
export function qualityLimitOf(lines: readonly {qualityLimitFlag?: string | null}[]) {
  const flags = lines.map(({qualityLimitFlag}) => qualityLimitFlag ?? '')
  const refusal = flags.findLast((flag) => flag === 'RED' || isBarred(flag))
  return refusal ?? (flags.includes('YELLOW') ? 'YELLOW' : 'GREEN')
}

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
      actions: [{text: t('common.action.confirm'), style: {color: themes.$primaryDeep}, escape: false, onPress}],
    })
  }
  return false
}
