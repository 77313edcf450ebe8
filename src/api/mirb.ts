import {UPLOAD_URL} from '@/constants/settings'
import {get, post} from './endpoint'
import type {FrontItem} from './item/search'

export interface AppConfig {
  // Ids of articles
  registrationId?: number
  privacyId?: number
  personalInfoListId?: number
  sdkListId?: number
  destroyAccountId?: number
  latformTradingRulesId?: number
  platformQualification?: number
  employeeCertificationGuideId?: number
  employeeCertificationFailSolution?: number
  simpleArticle?: number
  presellArticle?: number
  seckillArticle?: number
  groupPurchasingArticle?: number
  /** The name of the newest version, not of the installed one. */
  appVersion?: string
  platformDesignDomain?: string
  showShopIndex?: boolean
  contactPhone?: string
  // The mall's mini program, which serves for payments and shared articles
  miniprogramType?: number
  miniprogramUserName?: string
  urLSchemeEnv?: number
}

export const getApiMirbAppConfig = get<AppConfig | null>('/api/mirb/app/config')

/**
 * A launch schedule is the content that the operator has planned for a widget. Each kind of widget reads its own list.
 */
export interface PlacementPlan {
  imageList?: {imageUrl?: string; linkUrl?: string; title?: string}[] | null
  newsList?:
    | {
        content?: string
        linkUrl?: string
        iconUrl?: string
        backgroundColor?: string
        iconImgWidth?: number
        iconImgHeight?: number
        iconImgMarginLeft?: number
        iconImgMarginRight?: number
      }[]
    | null
  /** Shop items, or categories if `dataMode` is "CATEGORY". */
  itemList?: {objectId: number | string}[] | null
  dataMode?: 'ITEM' | 'CATEGORY' | 'ALGORITHM'
}

export const getLaunchSchedule = get<PlacementPlan | null, {launchScheduleId?: number | string}>(
  '/api/mirb/placementPlan/info',
)

interface RecommendListQuery {
  recommendId: number | string
  itemSize?: number | string
  shopId?: number | string
  longitude?: number
  latitude?: number
}

export const getRecommendItemsById = get<FrontItem[] | null, RecommendListQuery>('/api/mirb/recommend-items')

export interface HomeStats {
  /** The number of orders in each state, such as "PENDING_PAY", "UN_DELIVERY", "UN_RECEIVED" or "WAIT_EVALUATED". */
  orderStats?: {displayOrderStatus: string; quantity: number}[] | null
  PersonalStats?: {favoriteItemCount?: number; concernShopCount?: number; footPrintCount?: number} | null
  couponStats?: {availableQty?: number} | null
}

export const getHomeStatInfo = get<HomeStats | null>('/api/mirb/user/home-stats', {ignoreJudgeSuccess: true})

export const getArticleNum = get<{published?: number; editing?: number} | null>('/api/mirb/ugc/articleNum', {
  quiet: true,
})

/**
 * Stores files. The answer has their addresses in the same order, but under random names and without an envelope. Some
 * backends answer this record as a text that holds its JSON.
 */
export const postApiMirbFilesUpload = post<Record<string, unknown> | string | null, {file: Blob[]}>(UPLOAD_URL, {
  payloadIn: 'formData',
  ignoreJudgeSuccess: true,
  ignoreConvertData: true,
})
