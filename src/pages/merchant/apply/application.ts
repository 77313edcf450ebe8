/*
 * Translates between the application as the backend stores it and the flat values of the form.
 * `valuesOf` merges the company and its papers into one object, and `toRequest` splits them again.
 * Ids and statuses never enter the form: the request takes its ids from the former application,
 * which the caller passes in. Fields that are plain text travel through both functions by rest and
 * spread, while dates, pictures, categories and the address are converted by name.
 */
import {omit} from 'es-toolkit/object/omit'
import type {Category} from '@/api/item/category'
import type {MerchantApplication, MerchantApplyRequest} from '@/api/item/merchant'
import {SETTLE_APPLY_STATUS} from '@/constants/merchant-apply'
import type {RegionSelection} from '@/kit/address-picker'
import {regionOf, districtsOf} from '@/utils/address'
import {readDate} from '@/utils/date'
import {withHttps} from '@/platform/own-endpoints'
import {readDistricts} from '../shared/districts'

/**
 * The two statuses that close an application. In any other, as after a failed audit, it can still
 * be changed.
 */
const {audit, hasAudited} = SETTLE_APPLY_STATUS

/** The mall is checking the application or has accepted it, so it can't be changed. */
export const isClosed = (application: MerchantApplication | null | undefined) =>
  [audit, hasAudited].some((status) => status === application?.authentication?.auditStatus)

type Papers = NonNullable<MerchantApplication['authentication']>

/**
 * Texts that need no conversion. What `toRequest` doesn't take out by name is sent with the
 * papers, so a new text that belongs to the company has to be named there.
 */
type Texts = Pick<MerchantApplication, 'name' | 'detailAddress' | 'taxpayersNum'> &
  Pick<
    Papers,
    | 'lego'
    | 'legoMobile'
    | 'socialCreditCode'
    | 'companyFunding'
    | 'branchBankName'
    | 'accountName'
    | 'bankAccount'
    | 'companyWebsite'
    | 'bizScope'
    | 'companyDsp'
  >

export interface Values extends Texts {
  /** The picker works with a list, which holds a single value here. */
  taxpayersType?: string[]
  /**
   * Only the ids are sent, so the empty names from `valuesOf` do no harm to the request.
   */
  categoryList?: Category[]
  address?: RegionSelection
  /**
   * The form works with Date objects, the request with milliseconds. An unset date is undefined in
   * both.
   */
  foundDate?: Date
  openDate?: Date
  closeDate?: Date
  /** The address of the stored picture of the licence. */
  companyAttachment?: string[]
}

/** Fills the form with an application that was sent before. Its categories come without names. */
export function valuesOf({authentication, ...company}: MerchantApplication): Values {
  // What stayed in here would reach the form through `...texts`, and from there the next request.
  const papers = omit(authentication ?? {}, ['id', 'auditStatus', 'rejectReason'])
  const {companyAttachment, foundDate, openDate, closeDate, ...texts} = papers
  // The company's fields are picked by name, so its own id and status stay behind.
  const {name, detailAddress, taxpayersNum, taxpayersType, managerCategoryList} = company
  // An address that can't be read gives an empty list. Below, that becomes undefined, so that the
  // field counts as not filled in.
  const districts = readDistricts(company.address)
  return {
    ...texts,
    name,
    detailAddress,
    taxpayersNum,
    taxpayersType: taxpayersType ? [taxpayersType] : undefined,
    categoryList: managerCategoryList?.map((id) => ({id, name: ''})),
    address: districts.length ? regionOf(districts) : undefined,
    foundDate: readDate(foundDate),
    openDate: readDate(openDate),
    closeDate: readDate(closeDate),
    companyAttachment: companyAttachment?.files?.map(({url}) => withHttps(url)),
  }
}

/** Corrects the former application, or creates the first one. */
export function toRequest(values: Values, former: MerchantApplication | null): MerchantApplyRequest {
  // `taxpayersNum` isn't taken out here, so it goes on with the papers, although `valuesOf` reads
  // it from the company. The picker's list is unpacked again: ["SMALL_SCALE"] becomes
  // "SMALL_SCALE", and an empty list becomes undefined.
  const {name, address, detailAddress, taxpayersType, categoryList = [], ...papers} = values
  // Without a picture, the request still carries an empty list of files. The papers' id is sent
  // only together with the company's id, so a first application has neither.
  const {companyAttachment = [], foundDate, openDate, closeDate, ...texts} = papers
  return {
    merchant: {
      id: former?.id,
      name,
      address: address && JSON.stringify(districtsOf(address, 4).districtList),
      detailAddress,
      managerCategoryList: categoryList.map(({id}) => id),
      taxpayersType: taxpayersType?.[0],
      controlModel: 'MANUAL',
      businessType: 'NOT_SELF_SUPPORT',
    },
    authentication: {
      ...texts,
      id: former?.id && former.authentication?.id,
      foundDate: foundDate?.getTime(),
      openDate: openDate?.getTime(),
      closeDate: closeDate?.getTime(),
      companyAttachment: {files: companyAttachment.map((url) => ({url}))},
      createType: 'APPLY',
    },
  }
}
