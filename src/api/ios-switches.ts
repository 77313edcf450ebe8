import {STATIC_HOST} from '@/constants/environments'
import {get} from './endpoint'

/** What the operator lets iPhones show. The answer is a plain file, and the time in `t` keeps caches from answering. */
export const getIosSwitches = get<{canShow?: boolean} | null, {t: number}>(
  `${STATIC_HOST}/static-images/checkIOS.json`,
  {
    ignoreJudgeSuccess: true,
    ignoreConvertData: true,
  },
)
