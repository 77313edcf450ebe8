import {get} from '../endpoint'

export interface AppVersion {
  id: number
  /** The version number, such as "2.1.0". */
  num: string
  /** The release notes. "/n" separates their lines. */
  desc?: string | null
  isForced?: boolean
  officialUrl?: string
}

/** Answers null if the given version is the newest. */
export const getApiBasicMobileAppVersion = get<AppVersion | null, {type: string; num: string; name: string}>(
  '/api/basic/mobile-app/version',
)

/** The picture that the app shows at its next start, and the link behind the picture. */
export const getApiBasicMobileAppStartup = get<{image?: string; url?: string} | null, {type: string}>(
  '/api/basic/mobile-app/startup',
)
