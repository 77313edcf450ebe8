import type {Call, Service} from '../service'

/** What the mall knows of a person, and what it may do with it. */
export const personal: Service = {
  'POST /api/basic/user/auto-recommend/update': ({account, body}: Call<{enableAutoRecommend: boolean}>) => {
    account.profile.extra = {...account.profile.extra, enableAutoRecommend: String(body.enableAutoRecommend)}
    return true
  },
}
