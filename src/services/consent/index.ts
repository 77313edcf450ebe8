/*
 * Keeps three flags in storage, each set by the value '1', and derives from them whether to ask
 * for consent or show the guide. The key of the third contains the version name, so a new version
 * starts without it.
 */
import {forceShowGuide, forceShowPrivacy} from '@/constants/settings'
import {getAppVersionName} from '@/platform/app-info'
import {storage} from '@/platform/storage'

const CONSENT = 'agreePrivacy'
const GUIDE = 'finishGuide'
const getVersion = () => `version${getAppVersionName()}isEnter` as const

export async function getFirstSteps() {
  const stored = await storage.getMultiple([CONSENT, GUIDE, getVersion()])
  const [hasAgreed, hasFinishedGuide, knowsVersion] = stored.map(([, value]) => value === '1')
  return {
    needsConsent: !hasAgreed || (forceShowPrivacy && !knowsVersion),
    needsGuide: forceShowGuide && !(hasFinishedGuide && knowsVersion),
    knowsVersion: !!knowsVersion,
  }
}

export const rememberVersion = () => storage.set(getVersion(), '1')

export async function rememberConsent() {
  // Goes first, so that consent is never stored by this function when the version couldn't be.
  await rememberVersion()
  await storage.set(CONSENT, '1')
}

export const withdrawConsent = () => storage.remove(CONSENT)

export const rememberGuide = () => storage.set(GUIDE, '1')
