import {tableOf, type Data} from '../records'
import {articles} from './articles'
import {campaigns} from './campaigns'
import {goods} from './goods'
import {areaMerchants, shops} from './shops'
import {users} from './users'

/**
 * What a new session finds. Ids are always the same, dates count from `now`. Every page's test makes these anew, so
 * whatever can be worked out, such as a picture's address, waits for its view.
 */
export const sampleData = (now: number): Data => ({
  users: users(now),
  shops: tableOf(shops()),
  areaMerchants: areaMerchants(),
  ...goods(),
  campaigns: tableOf(campaigns(now)),
  articles: articles(now),
  appConfig: {
    registrationId: 2,
    privacyId: 1,
    personalInfoListId: 3,
    sdkListId: 4,
    platformQualification: 5,
    latformTradingRulesId: 54001,
    simpleArticle: 30003,
    presellArticle: 30003,
    seckillArticle: 30003,
    groupPurchasingArticle: 30003,
    contactPhone: '19900000000',
    showShopIndex: false,
    // The login page offers one-click and social logins only while this is not the installed version.
    appVersion: '0.9.0',
  },
  newVersion: null,
  hotWords: [
    {type: 'PREPOSITION', key: '维生素C'},
    ...['血压计', '滴眼液', '益生菌', '退烧药', '钙片', '鱼油', '护手霜', '枸杞'].map((key) => ({
      type: 'HOT_WORD' as const,
      key,
    })),
  ],
})
