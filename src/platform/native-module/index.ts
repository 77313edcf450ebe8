import {NativeModules} from 'react-native'

/**
 * Null if the phone's build lacks the module. An older build can lack single members. Look a module up only once, when
 * the file that needs it is loaded.
 */
export const getNativeModule = <Module extends object>(name: string): Partial<Module> | null =>
  NativeModules[name] ?? null
