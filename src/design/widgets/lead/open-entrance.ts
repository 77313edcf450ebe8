import type {GotoPage, Picture} from '@/design/engine/types'
import {openDistribution} from '@/services/distribution'
import {NavigationService} from '@/services/navigation'

export interface Entrance extends Picture {
  title?: string
  href?: string
  /** The ids of a first-level category and one of its children, which the opened page preselects. */
  category?: (number | string)[]
}

interface From {
  gotoPage: GotoPage
  routeName?: string
  /** Set on a shop's own pages. */
  shopId?: number
}

const DISTRIBUTOR_CENTRE = '/distribution/profile'
const SHOP_CATEGORIES = '/shop-category'

export function openEntrance(link: string, category: Entrance['category'], {gotoPage, routeName = '', shopId}: From) {
  const href = link.trim() // Otherwise a blank at its end would stand before the query that is added below.
  const ids = Array.isArray(category) ? category : []
  const [first, second] = ids
  if (href === DISTRIBUTOR_CENTRE) return openDistribution()
  if (href === SHOP_CATEGORIES) {
    if (shopId)
      NavigationService.replace('ShopHome', {
        shopId,
        shopFId: first?.toString(),
        shopSId: second?.toString(),
        selectKey: 'item',
      })
    return
  }
  if (!ids.length) return gotoPage(href)

  const query = new URLSearchParams({
    fId: String(first ?? ''),
    subId: String(second ?? ''),
    routeName: routeName.replace(/^Alias/, ''), // The opened page knows the tabs by their names without "Alias".
  })
  gotoPage(`${href}${href.includes('?') ? '&' : '?'}${query}`)
}
