import {get, post} from '../endpoint'

/** The merchant who serves an area, with the design site that its shoppers see. */
export interface DesignHost {
  id: number
  /** An empty text where nobody does. */
  merchantId: number | ''
  merchantIds: number[]
  domain?: string
  organizationCode?: string
  name: string
}

interface Area {
  lon: number | null
  lat: number | null
  /** An empty text if it is not known. */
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

/** The design site of the staff's own mall at a place, and who sells there. */
export const matchEmployeeDomain = get<{domain?: string | null; merchantId?: number | null} | null, StaffArea>(
  '/api/item/content/district/matchEmployeeDomain',
)

/** Who wants to sell in the mall. */
interface Company {
  name?: string | null
  /** JSON of the districts, from the province down: `DistrictEntry[]`. */
  address?: string | null
  detailAddress?: string | null
  /** Of the categories that they sell. */
  managerCategoryList?: number[] | null
  /** A key of `TAXPAYER`. */
  taxpayersType?: string | null
}

/** What is checked of them. Dates are milliseconds. */
interface CompanyPapers {
  /** Who answers for the company by law, and their number. */
  lego?: string | null
  legoMobile?: string | null
  socialCreditCode?: string | null
  /** In units of 10,000 yuan, as it was typed. */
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
  /** The business licence. */
  companyAttachment?: {files?: {url: string}[] | null} | null
}

/** What the user has asked for to sell in the mall. */
export interface MerchantApplication extends Company {
  id?: number
  /** "DRAFT" until the merchant may sell. */
  status?: string | null
  taxpayersNum?: string | null
  authentication?:
    | (CompanyPapers & {
        id?: number
        /** A `SETTLE_APPLY_STATUS`, once the form has been sent. */
        auditStatus?: string | null
        rejectReason?: string | null
      })
    | null
}

export const getApiItemMerchantMerchantQueryCurrent = get<MerchantApplication | null>(
  '/api/item/merchant/merchant/query/current',
)
/** Merchants may apply only while both are true. */
export const getApiItemMerchantSettledConfigIsShow = get<{isShow?: boolean; isShowSettled?: boolean} | null>(
  '/api/item/merchant/settled-config/is-show',
)

/** A field that the form asks for, or an agreement to accept. */
export interface SettledCondition {
  /** "AGREE_AGREEMENT", or a key of `MERCHANT_APPLY_CONDITION_FIELD`. */
  settledName?: string | null
  /** "OPTIONAL": it may stay empty. */
  condition?: string | null
  cmsMiscArticleBO?: {id: number; title?: string | null} | null
}

export const getApiItemMerchantSettledConfigQuery = get<{settledConditions?: SettledCondition[] | null} | null>(
  '/api/item/merchant/settled-config/query',
)

/** With both ids it corrects an application. */
export interface MerchantApplyRequest {
  merchant: Company & {id?: number; controlModel: 'MANUAL'; businessType: 'NOT_SELF_SUPPORT'}
  authentication: CompanyPapers & {id?: number; taxpayersNum?: string | null; createType: 'APPLY'}
}

export const postApiItemMerchantMerchantApply = post<unknown, MerchantApplyRequest>('/api/item/merchant/merchant/apply')

/** For whom a member of staff works. */
export const queryCurrentStaffMerchantService = get<{id?: number} | null, {merchantId?: number | string}>(
  '/api/item/merchant/merchant/query/currentStaffMerchant',
)
