import {compareVersions, validateStrict} from 'compare-versions'
import type {AppVersion} from '@/api/basic/app'

export type NewVersion = Partial<AppVersion> & Pick<AppVersion, 'num'>

/** Whether a person with the `installed` version should hear of this one. */
export function isOffered({id, num, isForced, officialUrl}: NewVersion, installed: string, declined: string | null) {
  // A forced update that leads nowhere would lock people out.
  if (!officialUrl || typeof officialUrl !== 'string') return false
  if (!validateStrict(num) || !validateStrict(installed) || compareVersions(installed, num) >= 0) return false
  return !!isForced || (!!id && declined !== num)
}
