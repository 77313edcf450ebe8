/*
 * Turns a compact table of the shopper's purchases in stores into full records. Each row says how
 * many days ago, where and what she bought, and its place in the table gives the id.
 */
import type {StoreSale} from '../records/trade'
import {DAY, HOUR} from '../time'
import {mobiles} from './accounts'

type Row = [daysAgo: number, shopId: number, buys: StoreSale['buys'], more?: Partial<StoreSale>]

/** 小满's purchases in stores. They fill two pages. */
// oxfmt-ignore
const rows = (): Row[] => [
  [2, 301, [[101011, 1], [101021, 2], [112021, 1], [103011, 1], [104011, 1]], {region: 1}],
  [9, 306, [[109011, 2]]], // The purchases at this counter have no pictures.
  [16, 302, [[102011, 1], [102021, 1]], {region: 2}],
  [25, 303, [[305021, 3]], {source: '电话订购'}],
  [38, 301, [[105021, 1], [101031, 1], [110011, 2]], {region: 1}],
  [51, 305, [[107021, 1]]],
  [70, 301, [[105081, 2], [105071, 1]], {source: '会员日活动', region: 1}],
  [88, 302, [[104021, 1], [104031, 1], [103021, 1], [102031, 2]], {region: 2}],
  [113, 301, [[106011, 1]]],
  [140, 306, [[101041, 1], [111021, 3]]],
  [171, 301, [[109021, 1], [109031, 1]], {region: 1}],
  [205, 305, [[103041, 2]]],
  [260, 301, [[107041, 1], [112011, 1]]],
]

/**
 * The remainder varies the time of day: row 3 lies 25 days and 3 hours back. The optional fields
 * are spread last, so a row can also replace a value set here. The table is built on each call,
 * which keeps the buys of two sessions apart.
 */
export const storeSales = (now: number): StoreSale[] =>
  rows().map(([daysAgo, shopId, buys, more], index) => ({
    id: 730_000 + index,
    mobile: mobiles.shopper,
    shopId,
    at: now - daysAgo * DAY - (index % 5) * HOUR,
    buys,
    ...more,
  }))
