import {get} from '../endpoint'

export interface AppVersion {
  id: number
  /** Such as "2.1.0". */
  num: string
  /** What is new; "/n" separates lines. */
  desc?: string | null
  isForced?: boolean
  officialUrl?: string
}

/** Nothing if the given version is the newest. */
export const getApiBasicMobileAppVersion = get<AppVersion | null, {type: string; num: string; name: string}>(
  '/api/basic/mobile-app/version',
)

/** The picture that the next start shows first, and where it leads. */
export const getApiBasicMobileAppStartup = get<{image?: string; url?: string} | null, {type: string}>(
  '/api/basic/mobile-app/startup',
)
