/*
 * Turns a stored design page into the answer that the page renderer reads. The layout goes out as
 * a JSON string of nodes, and the widgets' data as a separate map. The two are joined by node id,
 * so both take their ids from `idOf`. A widget's own `serviceData` wins over what `prepare` would
 * work out.
 */
import type {DesignDataAnswer, DesignNode} from '@/api/design'
import type {Data} from '../records'
import type {DesignPage, Widget} from '../records/design'
import type {Shop} from '../records/shops'
import {idsOf} from '../trade/ids'
import {pickedArticles} from './article'
import {liveRoom} from './live-room'
import {shopRecord} from './shop'

/** A page in the page designer's own form: one container, whose children are the widgets. */
export function designData(data: Data, page: DesignPage, now: number, shop?: Shop): DesignDataAnswer {
  // The index keeps ids apart when a widget occurs twice. 'shop/shop-info' at index 2 becomes
  // 'shop-shop-info-2'.
  const idOf = (index: number) => `${page.widgets[index].key.replace('/', '-')}-${index}`
  const children = page.widgets.map(({key, config}, index): DesignNode => ({
    id: idOf(index),
    type: 'component',
    path: `design/${key}`,
    config,
  }))
  // The node list is flat: the container comes first and refers to its children by id.
  const root: DesignNode = {id: 'body', type: 'container', config: {}, childIds: children.map(({id}) => id)}
  return {
    designData: {body: page.body ?? JSON.stringify([root, ...children])},
    serviceData: Object.fromEntries(
      page.widgets.map((widget, index) => [
        idOf(index),
        widget.serviceData ?? {_DATA_: prepare(data, widget, now, shop)},
      ]),
    ),
    page: {title: page.title, name: page.title},
  }
}

/** The backend prepares data for these widgets. The others ask for their data themselves. */
function prepare(data: Data, {key, config}: Widget, now: number, shop?: Shop) {
  // A key without a case yields undefined, and so does the shop widget on a page without a shop.
  switch (key) {
    case 'water-flow':
      return {articleData: pickedArticles(data, config?.articleIdsStr)}
    case 'shop/shop-info':
      return shop && shopRecord(data, shop, now)
    case 'live-section': {
      // Ids without a room are dropped, so the list may be shorter than the configured one.
      const rooms = idsOf(config?.liveIds).flatMap((id) => data.liveRooms[id] ?? [])
      return {data: rooms.map((room) => liveRoom(room, now))}
    }
  }
}
