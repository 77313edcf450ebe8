import {reloadAppAsync} from 'expo'
import {BackHandler} from 'react-native'
import type {ExitApp} from './types'

export const exitApp: ExitApp = () => {
  BackHandler.exitApp()
  // Android 12 and later only moves the app to the background, and iOS offers no way to quit an app. Only a reload
  // clears what the app holds in memory.
  reloadAppAsync().catch(console.error)
}
