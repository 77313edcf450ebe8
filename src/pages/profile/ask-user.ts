import {askNewest} from '@/api/changes'
import {getApiUserWebCurrentUser} from '@/api/user/account'
import {getCommonData} from '@/services/common-data'
import {loginIntercept} from '@/services/login'

/**
 * Asks for the user's record in the press that sends a part of it back. The common data may hold an older one, or none
 * if the app couldn't load it at the start.
 */
export async function askUser() {
  if (!getCommonData().user.id && !(await loginIntercept())) return null
  return askNewest('user', getApiUserWebCurrentUser)
}
