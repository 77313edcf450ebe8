/*
 * Takes an account's application to become a merchant and tells the form what it must ask for. An
 * account holds one application at a time: apply writes it to the account, and the query for the
 * current merchant reads it from there. After a failed audit it can be sent again under the same
 * id.
 */
import type {MerchantApplyRequest, SettledCondition} from '@/api/item/merchant'
import {MERCHANT_APPLY_CONDITION_FIELD, MERCHANT_APPLY_CONDITION_NAME} from '@/constants/merchant-apply'
import {fail, newId, type Call, type Service} from '../service'

const ARTICLES = [5, 54001]
/**
 * These names must match keys of MERCHANT_APPLY_CONDITION_FIELD; a field that is not listed here
 * is required.
 */
const OPTIONAL = ['TAX_PAYER_TYPE', 'COMPANY_FUNDING', 'CLOSE_DATE', 'COMPANY_WEBSITE']

/**
 * Agreements come before the fields. An article that is not in the data is left out without a
 * failure.
 */
function conditions({data}: Call<unknown>): SettledCondition[] {
  const agreements = data.articles
    .filter(({id}) => ARTICLES.includes(id))
    .map(({id, title}) => ({
      settledName: MERCHANT_APPLY_CONDITION_NAME.agreement,
      condition: 'EQUAL',
      cmsMiscArticleBO: {id, title},
    }))
  const fields = Object.keys(MERCHANT_APPLY_CONDITION_FIELD).map((settledName) => ({
    settledName,
    condition: OPTIONAL.includes(settledName) ? 'OPTIONAL' : 'REQUIRED',
  }))
  return [...agreements, ...fields]
}

function apply({account, body: {merchant, authentication}, now}: Call<MerchantApplyRequest>) {
  const former = account.merchantApplication
  // A later submission must carry the id of the one already stored.
  if (former?.id && merchant.id !== former.id) fail('merchant.apply.twice', '您已提交过入驻申请，请勿重复提交')
  // Without a stored audit status the application also counts as closed.
  if (former?.id && former.authentication?.auditStatus !== 'AUDIT_FAILED') {
    fail('merchant.apply.closed', '您的申请正在审核中，请耐心等待')
  }
  const {name, managerCategoryList} = merchant
  const {lego, legoMobile, socialCreditCode, taxpayersNum} = authentication
  if (!name || !lego || !legoMobile || !socialCreditCode || !managerCategoryList?.length) {
    fail('merchant.apply.incomplete', '企业信息不完整，请补充后再提交')
  }
  // Values after a spread win over those sent, so a new submission keeps its old ids but always
  // starts as waiting.
  account.merchantApplication = {
    ...merchant,
    id: former?.id ?? newId(),
    status: 'DRAFT',
    taxpayersNum,
    authentication: {...authentication, id: former?.authentication?.id ?? newId(), auditStatus: 'WAITING'},
  }
  account.merchantAppliedAt = now
  return true
}

/** Applications to sell in the mall. */
export const merchant: Service = {
  'GET /api/item/merchant/settled-config/is-show': () => ({isShow: true, isShowSettled: true}),
  /** When a member of staff shares something, the link names the merchant that they work for. */
  'GET /api/item/merchant/merchant/query/currentStaffMerchant': ({userIfAny}) => ({id: userIfAny?.employee.merchantId}),
  'GET /api/item/merchant/merchant/query/current': ({account}) => account.merchantApplication,
  'GET /api/item/merchant/settled-config/query': (call) => ({settledConditions: conditions(call)}),
  'POST /api/item/merchant/merchant/apply': apply,
}
