/*
 * Plays WeChat's side in a browser: a visit to another mini program goes through the sandbox, and
 * its end reaches the listeners as the event of a return.
 */
import {hasOtherApps, openOtherApp} from '../other-apps'
import {FROM_MINI_PROGRAM, type AppShown, type MiniProgramHost} from './types'

export * from './types'

const listeners = new Set<(shown: AppShown) => void>()

const sandboxHost: MiniProgramHost = {
  login: async () => 'wechat-code',
  onAppShow(listener) {
    listeners.add(listener)
    return () => listeners.delete(listener)
  },
  async navigateToMiniProgram({appId, path}) {
    const {outcome} = await openOtherApp('miniProgram', {path})
    // Closing the other mini program without a choice counts as a return too.
    void outcome
      .catch(() => {})
      .then((extraData) => {
        // After a closed visit the `catch` above has resolved to undefined, so `extraData` is
        // undefined here.
        const shown = {scene: FROM_MINI_PROGRAM, referrerInfo: {appId, extraData}}
        listeners.forEach((listener) => listener(shown))
      })
  },
  async navigateBackMiniProgram({extraData}) {
    await openOtherApp('miniProgram', {extraData})
  },
}

export const miniProgramHost = hasOtherApps() ? sandboxHost : null
