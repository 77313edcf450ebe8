import {compareVersions, validateStrict} from 'compare-versions'
import type {AppVersion} from '@/api/basic/app'

export type NewVersion = Partial<AppVersion> & Pick<AppVersion, 'num'>

export function isOffered({id, num, isForced, officialUrl}: NewVersion, installed: string, declined: string | null) {
  // A forced update without an address would lock people out of the app.
  if (!officialUrl || typeof officialUrl !== 'string') return false
  if (!validateStrict(num) || !validateStrict(installed) || compareVersions(installed, num) >= 0) return false
  return !!isForced || (!!id && declined !== num)
}
