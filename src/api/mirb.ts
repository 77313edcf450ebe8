import {UPLOAD_URL} from '@/constants/settings'
import {get, post} from './endpoint'
import type {FrontItem} from './item/search'

/** What the operator has set. Any of it may be missing. */
export interface AppConfig {
  // Articles, by their ids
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
  /** The newest version, as the operator calls it. */
  appVersion?: string
  /** The design site that Home shows. */
  platformDesignDomain?: string
  /** Stores have a home page that the operator lays out. */
  showShopIndex?: boolean
  contactPhone?: string
  // The mall's mini program, for payments and shared articles
  miniprogramType?: number
  miniprogramUserName?: string
  urLSchemeEnv?: number
}

export const getApiMirbAppConfig = get<AppConfig | null>('/api/mirb/app/config')

/** A launch schedule: what the operator has planned for a widget. Each kind of widget reads its own list. */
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
  /** Shop items, or with the mode "CATEGORY" categories. */
  itemList?: {objectId: number | string}[] | null
  dataMode?: 'ITEM' | 'CATEGORY' | 'ALGORITHM'
}

export const getLaunchSchedule = get<PlacementPlan | null, {launchScheduleId?: number | string}>(
  '/api/mirb/placementPlan/info',
)

interface RecommendListQuery {
  recommendId: number | string
  /** At most so many. */
  itemSize?: number | string
  shopId?: number | string
  longitude?: number
  latitude?: number
}

/** A list of products that the operator keeps. */
export const getRecommendItemsById = get<FrontItem[] | null, RecommendListQuery>('/api/mirb/recommend-items')

/** The numbers on the user's own page. Any of them may be missing. */
export interface HomeStats {
  /** Orders by their state: "PENDING_PAY", "UN_DELIVERY", "UN_RECEIVED", "WAIT_EVALUATED" … */
  orderStats?: {displayOrderStatus: string; quantity: number}[] | null
  PersonalStats?: {favoriteItemCount?: number; concernShopCount?: number; footPrintCount?: number} | null
  couponStats?: {availableQty?: number} | null
}

export const getHomeStatInfo = get<HomeStats | null>('/api/mirb/user/home-stats', {ignoreJudgeSuccess: true})

/** How many articles the user has published, and how many drafts. */
export const getArticleNum = get<{published?: number; editing?: number} | null>('/api/mirb/ugc/articleNum', {
  quiet: true,
})

/** Stores files. The answer has their addresses in the same order, under names that mean nothing, and no envelope. */
export const postApiMirbFilesUpload = post<Record<string, unknown> | null, {file: Blob[]}>(UPLOAD_URL, {
  payloadIn: 'formData',
  ignoreJudgeSuccess: true,
  ignoreConvertData: true,
})
