import {articles} from './articles'
import {products} from './products'
import {shopper} from './shopper'
import {shops} from './shops'

export type Data = ReturnType<typeof sampleData>

/**
 * What a new session finds. Ids are always the same, dates count from now. An endpoint that needs something new adds
 * it here, or in `shopper.ts` when it belongs to the user.
 */
export const sampleData = () => ({
  user: shopper(),
  products: products(),
  shops: shops(),
  articles: articles(),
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
    appVersion: '',
  },
  newVersion: null as null | {id: number; num: string; desc: string; isForced: boolean; officialUrl: string},
  hotWords: [
    {type: 'PREPOSITION', key: '维生素C'},
    ...['血压计', '滴眼液', '益生菌', '退烧药', '钙片', '鱼油', '护手霜', '枸杞'].map((key) => ({
      type: 'HOT_WORD',
      key,
    })),
  ],
})
