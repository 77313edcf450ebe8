import type {CashierChannel} from '@/api/trade/payment'
import type {IconType} from '@/components/common/icon'
import {PAY_CHANNEL_ENUM} from '@/constants/payment'
import type {PayChannel} from '@/constants/payment'
import {payBridge} from '@/platform/pay-bridge'
import type {CashierParams} from '@/services/payment'

/** The customer pays by scanning a code that a member of staff shows. */
export const SCAN_CODE = 'ALLIN_SCAN_CODE'

type Icons = {[Channel in PayChannel]?: IconType | ''}

// Whatever needs `hasWallets` is paid in WeChat. Alipay also has a web page, but not for the insurance.
const insuranceIcons: Icons = {
  ...(payBridge.hasAlipayLinks && {SHANGHAI_MEDICAL_INSURANCE_ALIPAY: 'EbaoCHS'}),
  ...(payBridge.hasWallets && {
    DA_LIAN_MEDICAL_INSURANCE: 'HIPP',
    XIN_JIANG_MEDICAL_INSURANCE: 'EbaoCHS',
    SHENZHEN_ONLINE_MEDICAL: 'EbaoCHS',
  }),
}

/** The payment channels that the app supports, with their icons. */
const icons: Icons = {
  MOCKPAY: '',
  ALIPAY_APP: 'alipay',
  ALLIN_ALIPAY: 'alipay',
  ...(payBridge.hasWallets && {ALLIN_WECHATPAY: 'wechatpay', WECHATPAY_APP: 'wechatpay'}),
  ...insuranceIcons,
}

/** `SCAN_CODE` has a row of its own. */
export const rowsOf = (channels: CashierChannel[]) =>
  channels.flatMap((channel) => {
    const code = channel.payProductCode as PayChannel
    const icon = icons[code]
    return icon === undefined ? [] : [{code, icon}]
  })

type Insured = Pick<CashierParams, 'needDaLianHipp' | 'medicalType' | 'outCode'>

/**
 * Adds the order's medical insurance to the offered channels, for the same amount. `SHEN_ZHEN_EBAO` replaces all
 * others.
 */
function withInsurance(offered: CashierChannel[], {needDaLianHipp, medicalType, outCode}: Insured) {
  const {SHEN_ZHEN_EBAO, ...codes} = PAY_CHANNEL_ENUM
  const insurances = [
    needDaLianHipp && codes.DA_LIAN_MEDICAL_INSURANCE,
    medicalType === 'SHENZHEN_MEDICAL' && outCode && SHEN_ZHEN_EBAO,
    medicalType === 'XINJIANG_MEDICAL' && codes.XIN_JIANG_MEDICAL_INSURANCE,
    medicalType === 'SHENZHEN_ONLINE_MEDICAL' && codes.SHENZHEN_ONLINE_MEDICAL,
    medicalType === 'SHANGHAI_WANXU_MEDICAL' && codes.SHANGHAI_MEDICAL_INSURANCE_ALIPAY,
  ]
  const payProductCode = insurances.find((code) => code && !offered.some((channel) => channel.payProductCode === code))
  if (!payProductCode || !offered[0]) return offered
  const insurance = {...offered[0], payProductCode}
  return payProductCode === SHEN_ZHEN_EBAO ? [insurance] : [...offered, insurance]
}

/**
 * The channels with which the order can be paid in the app. Nobody can pay an unknown amount. Only staff can show a code
 * to their customer. They are offered no insurance, because it would show them the customer's identity number.
 */
export function channelsOf(offered: CashierChannel[], order: Insured, isForCustomer: boolean) {
  const channels = isForCustomer
    ? offered.filter(({payProductCode = ''}) => !(payProductCode in insuranceIcons))
    : withInsurance(offered, order)
  return channels.filter(
    (channel) =>
      channel.payAmount != null && (channel.payProductCode === SCAN_CODE ? isForCustomer : rowsOf([channel]).length),
  )
}
