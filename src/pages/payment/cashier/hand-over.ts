// Links with which other apps take over a payment.
import {MINI_PROGRAM, WECHAT_APP_ID, INSURANCE_PLATFORM} from '@/constants/environments'
import {PAY_CHANNEL_ENUM} from '@/constants/payment'
import type {PayChannel} from '@/constants/payment'
import type {MiniProgramPage} from '@/platform/social/types'
import type {CashierParams} from '@/services/payment'

type Order = Partial<CashierParams>

/** The values stay as they are, because neither the mini programs nor the return link decode them. */
const queryOf = (values: object) =>
  Object.entries(values)
    .map(([key, value]) => `${key}=${value ?? ''}`)
    .join('&')

interface Settings {
  miniprogramUserName?: string
  miniprogramType?: number | string
}

/** The cashier in the shop's mini program. For an insurance the link names the order, not the payment. */
export function miniProgramPageOf(
  channel: PayChannel,
  {contractId, tradeId, shopId, tradeOrderIdList, needDaLianHipp = false, medicalType}: Order,
  paymentOrderId: number | undefined,
  {miniprogramUserName, miniprogramType}: Settings,
): MiniProgramPage {
  const isInsurance = channel !== PAY_CHANNEL_ENUM.ALLIN_WECHATPAY
  const query = {
    paymentOrderId: isInsurance ? '' : paymentOrderId,
    contractId,
    tradeId,
    ...(isInsurance && {
      shopId,
      tradeOrderIdList,
      ...(channel === PAY_CHANNEL_ENUM.DA_LIAN_MEDICAL_INSURANCE ? {needDaLianHipp} : {medicalType}),
    }),
  }
  return {
    userName: miniprogramUserName || MINI_PROGRAM,
    path: `package/pages/cashier/index?${queryOf(query)}`,
    miniprogramType: Number(miniprogramType) || 0,
    ...(!isInsurance && {miniProgramAppId: WECHAT_APP_ID}),
  }
}

/** "[7,8]" → "7,8" */
export const plainIds = (ids = '') => ids.replace(/[^\d,]/g, '')

/** Opens the mini program of Shanghai's insurance in Alipay, which then leads back to the page `Balance`. */
export function insuranceLinkOf(
  appId: string,
  {tradeId, contractId, medicalType, orderCode, tradeOrderIdList}: Order,
  isIOS: boolean,
) {
  const order = queryOf({tradeId, contractId, medicalType, tradeOrderIdList: plainIds(tradeOrderIdList)})
  const returnUrl = `pkzr://${isIOS ? '' : 'open/'}Balance?${order}&statuscode=0`
  const query = queryOf({mtOrdId: orderCode, businessType: 'pay', returnUrl, platform: INSURANCE_PLATFORM})
  const page = 'pages/accredit/accredit'
  return `alipays://platformapi/startapp?appId=${encodeURIComponent(appId)}&page=${page}&query=${encodeURIComponent(query)}`
}
