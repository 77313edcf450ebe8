import {NativeModules} from 'react-native'

/**
 * What the phone's build brings along under this name, or null. An older build can lack single members.
 * Look it up once, where the file that needs it is loaded.
 */
export const getNativeModule = <Module extends object>(name: string): Partial<Module> | null =>
  NativeModules[name] ?? null
