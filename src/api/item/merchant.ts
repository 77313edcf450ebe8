import {get, post} from '../endpoint'

/** The merchant who serves an area, with the design site that shoppers see there. */
export interface DesignHost {
  id: number
  /** An empty text if no merchant serves the area. */
  merchantId: number | ''
  merchantIds: number[]
  domain?: string
  organizationCode?: string
  name: string
}

interface Area {
  lon: number | null
  lat: number | null
  /** An empty text if the city is unknown. */
  cityId: string
  platformId: string
}

export const getApiItemContentDistrictMatchByLocation = get<DesignHost | null, Area>(
  '/api/item/content/district/matchByGeoLocation',
)

interface StaffArea {
  lat: number | null
  lon: number | null
  cityId: string
  platformId: string
  isGeneralEmployee: boolean | undefined
  merchantId: number | undefined
}

/** The design site of the staff's own mall at a place, and the merchant who sells there. */
export const matchEmployeeDomain = get<{domain?: string | null; merchantId?: number | null} | null, StaffArea>(
  '/api/item/content/district/matchEmployeeDomain',
)

interface Company {
  name?: string | null
  /** The JSON text of a `DistrictEntry[]`, from the province down. */
  address?: string | null
  detailAddress?: string | null
  managerCategoryList?: number[] | null
  taxpayersType?: string | null
}

interface CompanyPapers {
  /** The name of the company's legal representative. `legoMobile` is their phone number. */
  lego?: string | null
  legoMobile?: string | null
  socialCreditCode?: string | null
  /** The capital in units of 10,000 yuan, as it was typed. */
  companyFunding?: string | null
  branchBankName?: string | null
  accountName?: string | null
  bankAccount?: string | null
  companyWebsite?: string | null
  bizScope?: string | null
  companyDsp?: string | null
  foundDate?: number | null
  openDate?: number | null
  closeDate?: number | null
  /** A picture of the business licence. */
  companyAttachment?: {files?: {url: string}[] | null} | null
}

export interface MerchantApplication extends Company {
  id?: number
  /** "DRAFT" until the merchant may sell. */
  status?: string | null
  taxpayersNum?: string | null
  authentication?:
    | (CompanyPapers & {
        id?: number
        /** A `SETTLE_APPLY_STATUS`. Missing until the form is sent. */
        auditStatus?: string | null
        rejectReason?: string | null
      })
    | null
}

export const getApiItemMerchantMerchantQueryCurrent = get<MerchantApplication | null>(
  '/api/item/merchant/merchant/query/current',
  {reads: 'merchantApplication'},
)
/** Merchants may apply only while both are true. */
export const getApiItemMerchantSettledConfigIsShow = get<{isShow?: boolean; isShowSettled?: boolean} | null>(
  '/api/item/merchant/settled-config/is-show',
)

export interface SettledCondition {
  /** "AGREE_AGREEMENT", or a key of `MERCHANT_APPLY_CONDITION_FIELD`. */
  settledName?: string | null
  /** "OPTIONAL" fields may stay empty. */
  condition?: string | null
  cmsMiscArticleBO?: {id: number; title?: string | null} | null
}

export const getApiItemMerchantSettledConfigQuery = get<{settledConditions?: SettledCondition[] | null} | null>(
  '/api/item/merchant/settled-config/query',
)

/** With both ids, the request corrects an earlier application. */
export interface MerchantApplyRequest {
  merchant: Company & {id?: number; controlModel: 'MANUAL'; businessType: 'NOT_SELF_SUPPORT'}
  authentication: CompanyPapers & {id?: number; taxpayersNum?: string | null; createType: 'APPLY'}
}

export const postApiItemMerchantMerchantApply = post<unknown, MerchantApplyRequest>(
  '/api/item/merchant/merchant/apply',
  {changes: 'merchantApplication'},
)

export const queryCurrentStaffMerchantService = get<{id?: number} | null, {merchantId?: number | string}>(
  '/api/item/merchant/merchant/query/currentStaffMerchant',
)
