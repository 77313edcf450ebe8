import {STATIC_HOST} from '@/constants/environments'
import {get} from './endpoint'

/**
 * Tells which features the operator lets iPhones show. The answer is a static file, and the time in `t` keeps caches
 * from giving an old one.
 */
export const getIosSwitches = get<{canShow?: boolean} | null, {t: number}>(
  `${STATIC_HOST}/static-images/checkIOS.json`,
  {
    ignoreJudgeSuccess: true,
    ignoreConvertData: true,
  },
)
