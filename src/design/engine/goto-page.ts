import {getApiUserWebCurrentUser} from '@/api/user/account'
import {CLIENT_WEB_DOMAIN} from '@/constants/environments'
import {storage} from '@/platform/storage'
import {itemParamsOf} from '@/services/links/item-link'
import {NavigationService} from '@/services/navigation'
import {formatUrl} from '@/utils/url'

function isCampaign(link: string) {
  const {hostname, pathname} = formatUrl(link)
  const hasPath = /\/\/[^/?#]+\//.test(link.split(/[?#]/)[0])
  return hostname.endsWith(`.${CLIENT_WEB_DOMAIN}`) && (!hasPath || pathname.startsWith('/mactivity/'))
}

/** Opens a link that the operator has set. It never fails. */
export async function gotoPage(link: string, params?: object) {
  if (isCampaign(link)) {
    try {
      await getApiUserWebCurrentUser() // a campaign is for those who are signed in
    } catch {
      return // the request has shown its message, or the login page
    }
  }
  try {
    const item = itemParamsOf(link, link.startsWith('/variety') ? await storage.get('merchantId') : null)
    if (item) return NavigationService.navigate('ItemDetail', {...item, ...params})
  } catch {
    // It may still lead somewhere as an address.
  }
  NavigationService.navigate({path: link}, params)
}
