import type {HotWord} from '@/api/item/search'
import type {AppConfig} from '@/api/mirb'
import type {Campaign} from './campaigns'
import type {Category, Product, ShopItem, ShopSku} from './goods'
import type {AreaMerchant, Shop} from './shops'
import type {User} from './users'

/** By id, so that a test can change one row: `{shopSkus: {101011: {stock: 0}}}`. */
export type Table<Row> = Record<number, Row>

/** All that a session's mall holds. What can be worked out from it is not stored: that is a view. */
export interface Data {
  users: Table<User>
  shops: Table<Shop>
  areaMerchants: AreaMerchant[]
  categories: Table<Category>
  products: Table<Product>
  shopItems: Table<ShopItem>
  shopSkus: Table<ShopSku>
  campaigns: Table<Campaign>
  articles: {id: number; title: string; createdAt: number; content: string}[]
  hotWords: HotWord[]
  appConfig: AppConfig
  /** Empty while the installed version is the newest. */
  newVersion: {id: number; num: string; desc: string; isForced: boolean; officialUrl: string} | null
}

export function tableOf<Row extends {id: number}>(rows: Row[]) {
  const table: Table<Row> = {}
  for (const row of rows) table[row.id] = row
  return table
}
