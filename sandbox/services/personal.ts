/*
 * Stores the choice about automatic recommendations as the text "true" or "false", keeping the
 * other extra fields of the profile.
 */
import type {Call, Service} from '../service'

export const personal: Service = {
  'POST /api/basic/user/auto-recommend/update': ({account, body}: Call<{enableAutoRecommend: boolean}>) => {
    account.profile.extra = {...account.profile.extra, enableAutoRecommend: String(body.enableAutoRecommend)}
    return true
  },
}
