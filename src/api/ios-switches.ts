import {STATIC_HOST} from '@/constants/environments'
import {get} from './endpoint'

/** What the operator lets iPhones show: a plain file. `t`, the time, gets past what is kept of it on the way. */
export const getIosSwitches = get<{canShow?: boolean} | null, {t: number}>(
  `${STATIC_HOST}/static-images/checkIOS.json`,
  {
    ignoreJudgeSuccess: true,
    ignoreConvertData: true,
  },
)
