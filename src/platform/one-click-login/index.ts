/*
 * Passes the login calls on to the phone's native module, and answers for it where the module or a
 * member is missing: `init` then gives -1, which isn't `READY`.
 */
import {NativeEventEmitter} from 'react-native'
import {getNativeModule} from '../native-module'
import type {LoginEvent, OneClickLogin} from './types'

const native = getNativeModule<Omit<OneClickLogin, 'isInstalled' | 'listen'>>('OneClickLoginModule')

/**
 * The emitter needs `native` itself, because an iPhone's module must be told when listeners come
 * and go.
 */
const events = native && new NativeEventEmitter<{LoginEvent: [LoginEvent]}>(native as never)

export const oneClickLogin: OneClickLogin = {
  isInstalled: () => !!native,
  init: async (options) => (await native?.init?.(options)) ?? {code: -1},
  preLogin: async (timeout) => native?.preLogin?.(timeout),
  isAvailable: async () => (await native?.isAvailable?.()) ?? false,
  listen(listener) {
    const subscription = events?.addListener('LoginEvent', listener)
    return () => subscription?.remove()
  },
  setPage: (layout, customViews) => native?.setPage?.(layout, customViews),
  openPage: (closesItself) => native?.openPage?.(closesItself),
  closePage: () => native?.closePage?.(),
}
