import {themes} from '@/constants/themes'
import {Modal} from '@/kit/modal'
import {askForCertification} from '@/services/certification'
import {t} from '@/services/intl'

const LIMIT_REACHED = 'LIMIT_REACHED'

const isLimitReached = (flag: string) => flag.includes(LIMIT_REACHED)

/** These flags refuse the purchase before anything else is checked. */
export const isRefusedAtOnce = (flag: string) => flag === 'NO_ADULT' || isLimitReached(flag)

interface PurchaseLimit {
  flag: string
  /** Names the goods that have this limit. */
  about: string | null | undefined
}

/** The limit for several lines together: the last refusal, or else a warning if there is one. */
export function qualityLimitOf<Line extends {qualityLimitFlag?: string | null}>(
  lines: readonly Line[],
  nameOf: (line: Line) => string,
): PurchaseLimit {
  const flags = lines.map(({qualityLimitFlag}) => qualityLimitFlag ?? '')
  const refusal = flags.findLast((flag) => flag === 'RED' || isRefusedAtOnce(flag))
  const flag = refusal ?? (flags.includes('YELLOW') ? 'YELLOW' : 'GREEN')
  const names = lines.filter(({qualityLimitFlag}) => qualityLimitFlag === flag).map(nameOf)
  return {flag, about: [...new Set(names)].join('\n')}
}

function getReason(flag: string) {
  // A separator and a message may follow the code.
  if (isLimitReached(flag)) {
    return flag.slice(LIMIT_REACHED.length + 1) || t('item.limit.reached')
  }
  return t(flag === 'YELLOW' ? 'item.limit.often' : 'item.limit.odd')
}

/**
 * Returns whether one person may buy this quantity of a medicine, by the backend's flag. If not, a dialog says why.
 * "YELLOW" is only a warning: `goOn` is called after the buyer has read it. Without `goOn` it is a refusal too.
 */
export function checkPurchaseLimit({flag, about}: PurchaseLimit, goOn?: () => void) {
  if (flag === 'GREEN') return true
  if (flag === 'NO_ADULT') askForCertification()
  else {
    const onPress = (close: () => void) => {
      close()
      if (flag === 'YELLOW') goOn?.()
    }
    Modal.alert({
      title: t('common.modal.tipTitle'),
      about,
      remark: getReason(flag),
      actions: [{text: t('common.action.confirm'), style: {color: themes.$primaryDeep}, escape: false, onPress}],
    })
  }
  return false
}
