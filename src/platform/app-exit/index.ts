import {reloadAppAsync} from 'expo'
import {BackHandler} from 'react-native'
import type {ExitApp} from './types'

export const exitApp: ExitApp = () => {
  BackHandler.exitApp()
  // Since version 12 Android only moves the app aside, and iOS has no way out at all: neither forgets what the app knew.
  reloadAppAsync().catch(console.error)
}
