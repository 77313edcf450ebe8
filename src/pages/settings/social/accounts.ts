/*
 * Joins the login channels that this phone offers with the accounts that the backend lists as
 * bound. Channels without a `bind` are left out, and a missing list means nothing is bound.
 */
import {getApiUserWebThirdPartListBound} from '@/api/user/third-party'
import {socialAccounts} from '@/components/account/social-accounts'
import {social} from '@/platform/social'

export async function getAccounts() {
  const [offered, bound] = await Promise.all([social.getLoginChannels(), getApiUserWebThirdPartListBound()])
  return Object.entries(socialAccounts)
    .filter(([channel]) => offered.includes(channel))
    .flatMap(([, {bind, ...account}]) => (bind ? {...account, bind, isBound: !!bound?.includes(account.type)} : []))
}

export type BindableAccount = Awaited<ReturnType<typeof getAccounts>>[number]
