import {NativeModules} from 'react-native'

/**
 * The module that the phone's build has under this name, or null. In an older build single members can be missing. Look
 * a module up only once, when the file that needs it is loaded.
 */
export const getNativeModule = <Module extends object>(name: string): Partial<Module> | null =>
  NativeModules[name] ?? null
