import {tableOf, type Data} from '../records'
import {articles} from './articles'
import {branches} from './branches'
import {campaigns, groups} from './campaigns'
import {couponCampaigns, coupons} from './coupons'
import {evaluations} from './evaluations'
import {giftCards} from './gift-cards'
import {goods} from './goods'
import {healthArticles} from './health-articles'
import {liveRooms} from './live-rooms'
import {hotWords, popUps} from './marketing'
import {addOrders} from './orders'
import {addDeskOrders, paperPrescriptions} from './desk'
import {designPages} from './pages'
import {launchSchedules, recommendations} from './pages/schedules'
import {openLedger} from './membership'
import {posters} from './posters'
import {addSales, distribution, rivals} from './selling'
import {shareCodes} from './share-codes'
import {areaMerchants, shops} from './shops'
import {storeSales} from './store-sales'
import {articleCategories, articleComments, readers, userArticles} from './user-articles'
import {users} from './users'

/**
 * The data of a new session. Ids are always the same, and dates count from `now`. Every test of a page makes these data
 * anew, so this must be fast. Whatever can be worked out later, such as a picture's address, is left to the views.
 */
export function sampleData(now: number): Data {
  const data = records(now)
  addOrders(data, now)
  addDeskOrders(data, now)
  openLedger(data, now)
  addSales(data, now)
  return data
}

const records = (now: number): Data => ({
  users: users(now),
  shops: tableOf([...shops(), ...branches()]),
  areaMerchants: areaMerchants(),
  ...goods(),
  campaigns: tableOf(campaigns(now)),
  groups: tableOf(groups(now)),
  contracts: {},
  orders: {},
  afterSales: {},
  storeSales: storeSales(now),
  paperPrescriptions: tableOf(paperPrescriptions(now)),
  soldTraceCodes: [],
  giftCards: tableOf(giftCards(now)),
  coupons: tableOf(coupons()),
  couponCampaigns: tableOf(couponCampaigns(now)),
  articles: [...articles(now), ...healthArticles(now), ...userArticles(now)],
  articleCategories: articleCategories(),
  articleComments: articleComments(now),
  readers: tableOf(readers()),
  evaluations: evaluations(now),
  liveRooms: tableOf(liveRooms(now)),
  posters: posters(),
  designPages: designPages(),
  launchSchedules: tableOf(launchSchedules()),
  recommendations: tableOf(recommendations()),
  shareCodes: shareCodes(),
  appConfig: {
    registrationId: 2,
    privacyId: 1,
    personalInfoListId: 3,
    sdkListId: 4,
    platformQualification: 5,
    destroyAccountId: 6,
    latformTradingRulesId: 54001,
    simpleArticle: 30003,
    presellArticle: 30003,
    seckillArticle: 30003,
    groupPurchasingArticle: 30003,
    contactPhone: '400-555-0100',
    platformDesignDomain: 'www.mall.example',
    showShopIndex: true,
    // The login page offers one-click and social logins only if the installed version is another one.
    appVersion: '0.9.0',
  },
  distribution: distribution(),
  rivals: rivals(),
  newVersion: null,
  hotWords: hotWords(),
  popUps: popUps(),
})
