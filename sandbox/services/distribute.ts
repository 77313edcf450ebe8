import {fail, type Call, type Service} from '../service'

export const distribute: Service = {
  'GET /api/distribute/config/detail': () => ({rewardMode: 'SHARE_LINK'}),
  'GET /api/distribute/distributor/detail': ({account}) => account.distributor,
  'POST /api/distribute/item/param': ({data, body}: Call<{code: string}>) =>
    Object.hasOwn(data.shareCodes, body.code) ? data.shareCodes[body.code] : fail('share.code.invalid', '分享码已失效'),
  /** The app that the link opens finds the page in it: see `apps/weixin`. */
  'GET /api/distribute/shop/scheme': ({query}) => `weixin://dl/business/?${new URLSearchParams(query)}`,
}
