import {UPLOAD_URL} from '@/constants/settings'
import {get, post} from './endpoint'

/** What the operator has set. Any of it may be missing. */
export interface AppConfig {
  // Articles, by their ids
  registrationId?: number
  privacyId?: number
  personalInfoListId?: number
  sdkListId?: number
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

/** Stores files. The answer has their addresses in the same order, under names that mean nothing, and no envelope. */
export const postApiMirbFilesUpload = post<Record<string, unknown> | null, {file: Blob[]}>(UPLOAD_URL, {
  payloadIn: 'formData',
  ignoreJudgeSuccess: true,
  ignoreConvertData: true,
})
