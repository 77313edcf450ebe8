import {forceShowGuide, forceShowPrivacy} from '@/constants/settings'
import {getAppVersionName} from '@/platform/app-info'
import {storage} from '@/platform/storage'

// What a person has agreed to and seen, as the phone remembers it.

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

/** This version of the app was entered. */
export const rememberVersion = () => storage.set(getVersion(), '1')

export async function rememberConsent() {
  await rememberVersion()
  await storage.set(CONSENT, '1')
}

/** The next start asks again. */
export const withdrawConsent = () => storage.remove(CONSENT)

export const rememberGuide = () => storage.set(GUIDE, '1')
