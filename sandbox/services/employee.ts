/*
 * Tells the app whether somebody is a certified employee, certifies them, and reports what is left
 * of their allowance for staff purchases. The state is staffFile.certifiedAt: certify sets it, and
 * from then on the query route reports the certification.
 */
import type {getCurrentInternal} from '@/api/employee'
import type {getApiEmployeeCertification} from '@/api/trade/employee-certification'
import {toYuan, type Fen} from '../money'
import type {Call, CallOf, Service} from '../service'
import {quotaOf} from '../trade/staff-quota'

/**
 * Gives undefined before certification. Spread into an answer, that adds no fields.
 */
function fileOf({staffFile}: Call<unknown>['account']) {
  if (!staffFile?.certifiedAt) return undefined
  const {name, emplid, certifiedAt} = staffFile
  return {name, emplid, authenticationTime: certifiedAt, companyName: '松果湾药房'}
}

function certify({account, body, now}: CallOf<typeof getApiEmployeeCertification>) {
  // A missing file or another phone number is a normal answer with a false flag, not an error, and
  // changes nothing.
  if (!account.staffFile || body.phone !== account.profile.mobile) return {certificationSuccess: false}
  // Keeps the first date, so certifying again succeeds and reports the same time.
  account.staffFile.certifiedAt ??= now
  // Only an account not known as an employee gets the new record. One that already has another
  // status keeps it.
  if (account.employee.employeeInternal === 'NOT_FOUND') {
    account.employee = {merchantInternal: true, employeeInternal: 'ENABLED', isGeneralEmployee: true, merchantId: 31}
  }
  return {certificationSuccess: true, ...fileOf(account)}
}

const rulesOf = (quota: Fen) => `<h3>内购规则</h3>
<p>1. 每位员工每年享有 ${toYuan(quota)} 元内购额度，全场商品按门店价八折结算。</p>
<p>2. 额度按实付金额扣减，订单取消或退款后自动返还。</p>
<p>3. 内购商品仅限本人及家人使用，不得转售。</p>
<p>4. 处方药须凭处方购买，不参与其他优惠。</p>`

export const employee: Service = {
  'GET /api/employee/internal/current': ({account}: CallOf<typeof getCurrentInternal>) => account.employee,
  'POST /api/trade/order/query/Lindmoore/employee': ({account}) => ({
    isEmployeeCertification: !!account.staffFile?.certifiedAt,
    ...fileOf(account),
  }),
  'POST /api/trade/order/query/Lindmoore/IAM/Auth': certify,
  'GET /api/trade/order/innerPurchaseBalance': ({data, account}) => {
    const {left, total} = quotaOf(data, account)
    // The rules name the whole allowance, not the rest, so their text stays the same as money is
    // spent.
    return {balance: toYuan(left), totalAmount: toYuan(total), ruleDescription: rulesOf(total)}
  },
}
