import type {Widget} from '../../sandbox/records/design'
import {openPage} from './open-page'
import type {Options} from './open-page'

/** Opens a page that the operator has laid out from only these widgets. */
export const openWidgets = (widgets: Widget[], {before, ...options}: Options = {}, query = '') =>
  openPage(
    'Activity',
    {path: `/trial${query}`},
    {
      ...options,
      async before(sandbox) {
        await sandbox.setData({designPages: {trial: {path: '/trial', title: '试排', widgets}}})
        await before?.(sandbox)
      },
    },
  )

/** `await openWidget('goods', {SHOP: '30101,30102'}, {as: mobiles.shopper})` */
export const openWidget = (key: string, config: Widget['config'], options?: Options) =>
  openWidgets([{key, config}], options)
