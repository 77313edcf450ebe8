import {expo} from '../../../app.json'
import type {NativeAppInfo} from './types'

const DevId = crypto.randomUUID?.() ?? '' // missing on a page opened over plain http from another device

export const native: Partial<NativeAppInfo> = {
  DefaultChannelCode: '0000',
  DefaultChannelValue: 'web',
  DevId,
  AppVersion: '1',
  AppVersionName: expo.version,
  getDeviceId: async () => DevId,
}
