import {expo} from '../../../app.json'
import type {NativeAppInfo} from './types'

// Browsers lack `randomUUID` on a page that another device has opened over plain http.
const DevId = crypto.randomUUID?.() ?? ''

export const native: Partial<NativeAppInfo> = {
  DefaultChannelCode: '0000',
  DefaultChannelValue: 'web',
  DevId,
  AppVersion: '1',
  getDeviceId: async () => DevId,
}

export const installedVersion = expo.version
