/*
 * Plays the carrier's login in a browser: the sandbox asks the person, and the answer reaches the
 * listeners as events.
 */
import {hasOtherApps, openOtherApp} from '../other-apps'
import {GOT_TOKEN, PAGE_CLOSED, READY} from './types'
import type {LoginEvent, OneClickLogin} from './types'

const listeners = new Set<(event: LoginEvent) => void>()
const emit = (event: LoginEvent) => listeners.forEach((listener) => listener(event))

let isOpen = false

function closePage() {
  // A listener may already have closed the page on `GOT_TOKEN`, and `PAGE_CLOSED` must not follow
  // twice.
  if (!isOpen) return
  isOpen = false
  emit({code: PAGE_CLOSED})
}

export const oneClickLogin: OneClickLogin = {
  isInstalled: hasOtherApps,
  init: async () => ({code: READY}),
  preLogin: async () => {},
  isAvailable: async () => hasOtherApps(),
  listen(listener) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
  setPage() {},
  async openPage(closesItself) {
    if (isOpen) return // This is a double press.
    isOpen = true
    try {
      const {outcome} = await openOtherApp<string>('carrier')
      emit({code: GOT_TOKEN, content: await outcome, operator: 'CM'})
      // Otherwise `isOpen` stays true, and `openPage` does nothing until somebody calls
      // `closePage`.
      if (closesItself) closePage()
    } catch {
      closePage()
    }
  },
  closePage,
}
