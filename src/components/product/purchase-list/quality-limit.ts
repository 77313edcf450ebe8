import {Modal} from '@/kit/modal'
import {askForCertification} from '@/services/certification'

const LIMIT_REACHED = 'LIMIT_REACHED'

export const isLimitReached = (flag: string) => flag.includes(LIMIT_REACHED)

function getReason(flag: string) {
  // A separator and a message may follow.
  if (isLimitReached(flag)) {
    return flag.slice(LIMIT_REACHED.length + 1) || '您购买该商品的数量已达上限，暂不可购买。'
  }
  if (flag === 'YELLOW') return '您今天该商品已多次购买，请关注该风险谨慎购买。'
  return '存在购药异常情况，暂不可购买。'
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
    Modal.alert({title: '提示', remark: getReason(flag), actions: [{text: '确定', style: {color: '#63B7AD'}, onPress}]})
  }
  return false
}
