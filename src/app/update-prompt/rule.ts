import {compareVersions, validateStrict} from 'compare-versions'
import type {AppVersion} from '@/api/basic/app'

export type NewVersion = Partial<AppVersion> & Pick<AppVersion, 'num'>

/** Whether a person with the `installed` version should hear of this one. */
export function isOffered({id, num, isForced, officialUrl}: NewVersion, installed: string, declined: string | null) {
  if (!officialUrl) return false // a forced update that leads nowhere would lock people out
  if (!validateStrict(num) || !validateStrict(installed) || compareVersions(installed, num) >= 0) return false
  return !!isForced || (!!id && declined !== num)
}
