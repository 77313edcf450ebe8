import {getApiUserWebCurrentUser} from '@/api/user/account'
import {CLIENT_WEB_DOMAIN} from '@/constants/environments'
import {storage} from '@/platform/storage'
import {itemParamsOf} from '@/services/links/item-link'
import {NavigationService, createStillWanted} from '@/services/navigation'
import {parseUrl} from '@/utils/url'

function isCampaign(link: string) {
  const {hostname, pathname} = parseUrl(link)
  const hasPath = /\/\/[^/?#]+\//.test(link.split(/[?#]/)[0])
  return hostname.endsWith(`.${CLIENT_WEB_DOMAIN}`) && (!hasPath || pathname.startsWith('/mactivity/'))
}

export async function gotoPage(address: string, params?: object) {
  const link = address.trim()
  const isStillShown = createStillWanted()
  if (isCampaign(link)) {
    try {
      await getApiUserWebCurrentUser(undefined, {focusLogin: true}) // Campaigns are only for people who are signed in.
    } catch {
      return // The request has shown its message, or the login page.
    }
  }
  let item: ReturnType<typeof itemParamsOf>
  try {
    item = itemParamsOf(link, link.startsWith('/variety') ? await storage.get('merchantId') : null)
  } catch {
    // The link may still lead somewhere as an address.
  }
  if (!(await isStillShown())) return
  if (item) NavigationService.navigate('ItemDetail', {...item, ...params})
  else NavigationService.openLink(link, params)
}
