import type {DistributionConfig} from '@/api/distribute/distributor'
import type {SharedParams} from '@/api/distribute/sharing'
import type {AppConfig} from '@/api/mirb'
import type {BuyingGroup, Campaign} from './campaigns'
import type {Article, ArticleCategory, ArticleComment, Evaluation, LiveRoom, Poster, Reader} from './content'
import type {Coupon, CouponCampaign} from './coupons'
import type {DesignPage, LaunchSchedule, Recommendation} from './design'
import type {Category, Product, ShopItem, ShopSku} from './goods'
import type {PopUp, SearchWord} from './marketing'
import type {PaperPrescription} from './pharmacy'
import type {Rival} from './selling'
import type {AreaMerchant, Shop} from './shops'
import type {AfterSale, Contract, GiftCard, Order, StoreSale} from './trade'
import type {User} from './users'

/** Rows by their ids, so that a test can change a single row: `{shopSkus: {101011: {stock: 0}}}`. */
export type Table<Row> = Record<number, Row>

/** Only facts are stored. Whatever can be worked out from them, such as a balance, is missing here. */
export interface Data {
  users: Table<User>
  shops: Table<Shop>
  areaMerchants: AreaMerchant[]
  categories: Table<Category>
  products: Table<Product>
  shopItems: Table<ShopItem>
  shopSkus: Table<ShopSku>
  campaigns: Table<Campaign>
  groups: Table<BuyingGroup>
  contracts: Table<Contract>
  orders: Table<Order>
  afterSales: Table<AfterSale>
  storeSales: StoreSale[]
  paperPrescriptions: Table<PaperPrescription>
  /** Each piece that a store has sold has a code of its own. */
  soldTraceCodes: string[]
  giftCards: Table<GiftCard>
  coupons: Table<Coupon>
  couponCampaigns: Table<CouponCampaign>
  articles: Article[]
  articleCategories: ArticleCategory[]
  articleComments: ArticleComment[]
  readers: Table<Reader>
  evaluations: Evaluation[]
  liveRooms: Table<LiveRoom>
  posters: Poster[]
  /** The keys are names that only the sandbox knows. */
  designPages: Record<string, DesignPage>
  launchSchedules: Table<LaunchSchedule>
  recommendations: Table<Recommendation>
  hotWords: SearchWord[]
  popUps: PopUp[]
  shareCodes: Record<string, SharedParams>
  appConfig: AppConfig
  /** The terms on which people sell for a commission. */
  distribution: DistributionConfig
  rivals: Rival[]
  /** `null` while the installed version is the newest. */
  newVersion: {id: number; num: string; desc: string; isForced: boolean; officialUrl: string} | null
}

export function tableOf<Row extends {id: number}>(rows: Row[]) {
  const table: Table<Row> = {}
  for (const row of rows) table[row.id] = row
  return table
}
