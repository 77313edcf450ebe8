/*
 * Finds the designed pages of a site by its host and path. Both handlers choose from pagesOf,
 * which tells the platform's own domain from all other hosts.
 */
import type {Data} from '../records'
import {byId, fail, type Call, type Service} from '../service'
import {designData} from '../views/design-page'

function pagesOf({designPages, appConfig}: Data, host?: string) {
  if (!host) fail('design.site.not.found', '站点不存在')
  const site = host === appConfig.platformDesignDomain ? 'platform' : 'areas'
  // A page without onlyOn takes the current site as its default and so belongs to both.
  return Object.values(designPages).filter(({onlyOn = site}) => onlyOn === site)
}

const isShopPage = (path: string) => path.startsWith('/shops/')

function findPage({data, query, now}: Call<{}>) {
  const shop = query.owner ? byId(data.shops, query.owner) : undefined
  const [asked] = query.path.split('?')
  // Shops share their page designs, so the id becomes a placeholder: for owner 302,
  // '/shops/302/index' is looked up as '/shops/:id/index'.
  const path = shop ? asked.replace(`/${shop.id}/`, '/:id/') : asked
  const page = pagesOf(data, query.host).find((one) => one.path === path)
  return designData(data, page ?? fail('design.page.not.found', '页面不存在'), now, shop)
}

export const design: Service = {
  'GET /api/design/page/list': ({data, query}) =>
    pagesOf(data, query.host)
      .filter(({path}) => !isShopPage(path))
      .map(({path, title, isIndex = false}) => ({path, name: title, layout: '默认布局', isIndex})),
  'GET /api/design/page/design-data': findPage,
}
