/*
 * Looks up the native module once, on loading, beside the installed version that serves as its
 * fallback.
 */
import {nativeApplicationVersion} from 'expo-application'
import {getNativeModule} from '../native-module'
import type {NativeAppInfo} from './types'

export const native = getNativeModule<NativeAppInfo>('KAVXAppInfoNoPromissModule')
export const installedVersion = nativeApplicationVersion
