import {useEffect} from 'react'
import {useStore} from 'zustand'
import {createStore} from 'zustand/vanilla'
import {permissions} from '@/platform/permissions'
import {position} from '@/platform/position'
import {storage} from '@/platform/storage'
import {system} from '@/platform/system'
import {refresh} from '@/services/common-data'
import {t} from '@/services/intl'
import {useIsScreenShownDeferred} from '@/services/navigation'
import {REFUSAL_STORAGE_KEY} from '@/services/position'
import {askYesNo} from '@/utils/dialogs'

const consent = createStore<'unasked' | 'asking' | 'settled'>(() => 'unasked')

function settle(mayLocate: boolean) {
  consent.setState('settled')
  void (mayLocate ? storage.remove(REFUSAL_STORAGE_KEY) : storage.set(REFUSAL_STORAGE_KEY, '1'))
  void refresh('showLocationPrompt', mayLocate)
}

async function findConsent(mayAsk: boolean) {
  if (!position.canLocate) return refresh('showLocationPrompt', false)
  const [isGranted, refusal] = await Promise.all([
    permissions.isGranted('location').catch(() => false),
    storage.get(REFUSAL_STORAGE_KEY),
  ])
  if (consent.getState() !== 'unasked') return
  if (isGranted || refusal) return settle(isGranted)
  // A link has opened another page above this one. People who follow a link are not interrupted, and that page does
  // without a position.
  if (!mayAsk) return refresh('showLocationPrompt', false)
  consent.setState('asking')
  const question = t('common.location.consent.text')
  const mayLocate = await askYesNo(t('common.location.consent.title'), question, {
    okText: t('common.privacy.agreement'),
    cancelText: t('common.location.consent.refuse'),
    ofApp: true, // Every page waits for the answer.
  })
  settle(mayLocate)
}

/**
 * Asks on Android whether the app may locate the phone, and returns whether that question is on the screen. A person
 * who has refused is not asked again. The app doesn't locate the phone by itself before the answer. So this is called
 * by the tabs, and by each page about places, because a link can open that page first.
 */
export function useLocationConsent() {
  const isShown = useIsScreenShownDeferred()
  useEffect(() => {
    if (system.isAndroid && !system.isHuaWei && consent.getState() === 'unasked') void findConsent(isShown)
  }, [isShown])
  return useStore(consent) === 'asking'
}
