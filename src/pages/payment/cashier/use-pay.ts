import {useState} from 'react'
import {getApiBasicUserCertificationList} from '@/api/basic/certification'
import {postSubmitSHMedicalInsurance} from '@/api/trade/medical-insurance'
import {isUnanswered} from '@/api/request'
import {postApiTradeOrderCustomerPay, postApiTradeOrderPayFirstPay} from '@/api/trade/payment'
import type {FirstPayAnswer} from '@/api/trade/payment'
import {PAY_CHANNEL_ENUM, PAYMENT_RESULT_STATUS} from '@/constants/payment'
import type {PayChannel as Channel} from '@/constants/payment'
import {useSendOnce} from '@/hooks/use-send-once'
import type {useStillShown} from '@/hooks/use-still-shown'
import {Toast} from '@/kit/toast'
import {links} from '@/platform/links'
import {payBridge} from '@/platform/pay-bridge'
import {PayChannel, PayResultCode} from '@/platform/pay-bridge/types'
import type {Wallet, WalletAnswer} from '@/platform/pay-bridge/types'
import {social} from '@/platform/social'
import {system} from '@/platform/system'
import {useAppConfig} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import type {CashierParams} from '@/services/payment'
import {errorModal, showConfirmDialog} from '@/utils/dialogs'
import {SCAN_CODE} from './channels'
import {insuranceLinkOf, miniProgramPageOf, plainIds} from './hand-over'
import type {useCashier} from './use-cashier'

const {AliPay, WechatPay} = PayChannel

/** The result page waits until the other app covers this one. */
const LINK_MS = 1000
const MINI_PROGRAM_MS = 2000

/** If the phone can't tell, the payment is tried all the same. */
const isInstalled = async (wallet: Wallet) =>
  (await payBridge.checkSupport(wallet).catch(() => undefined))?.isInstall ?? true

/** The way back leads to the cashier, where the order still waits for its payment. */
const openCertification = () => NavigationService.push('UserCertification')

export function usePay(
  order: Partial<CashierParams>,
  {detail, expectPayment, reload, showResult}: ReturnType<typeof useCashier>,
  isStillShown: ReturnType<typeof useStillShown>,
) {
  const {tradeId, contractId = ''} = order
  const appConfig = useAppConfig()
  const [scanCode, setScanCode] = useState('')
  /** One press starts one payment. The steps that follow a dialog run here too, unless the time for paying is over. */
  const [run, isPaying] = useSendOnce(async (step: () => unknown) => (await isStillShown()) && step())

  function begin(code: string) {
    switch (code) {
      case 'ALLIN_WECHATPAY':
        return payInMiniProgram(code)
      case 'DA_LIAN_MEDICAL_INSURANCE':
      case 'XIN_JIANG_MEDICAL_INSURANCE':
      case 'SHENZHEN_ONLINE_MEDICAL':
        return payInMiniProgram(code, t('trade.pay.insurance.toWechat'))
      case 'SHANGHAI_MEDICAL_INSURANCE_ALIPAY':
        return confirmInsured()
      default:
        return pay(code)
    }
  }

  async function payInMiniProgram(code: Channel, question?: string) {
    if (!(await isInstalled(WechatPay))) return Toast.info(t('trade.pay.noWechatChooseOther'))
    if (!(await isStillShown())) return
    const open = async () => {
      try {
        await social.visitMiniProgram(miniProgramPageOf(code, order, detail?.paymentOrderId, appConfig))
      } catch {
        return Toast.info(t('trade.pay.noWechatChooseOther'))
      }
      return showResult({payChannel: PAY_CHANNEL_ENUM.ALLIN_WECHATPAY}, MINI_PROGRAM_MS)
    }
    if (!question) return open()
    showConfirmDialog(t('common.modal.tipTitle'), question, () => run(open), {isOkFilled: true})
  }

  /** The insurance pays only for people who are insured there, so the buyer confirms who that is. */
  async function confirmInsured() {
    const people = (await getApiBasicUserCertificationList()) ?? []
    if (!(await isStillShown())) return
    const person = people.find(({isDefault}) => isDefault) ?? people[0]
    const title = t('common.modal.tipTitle')
    if (!person) {
      return showConfirmDialog(title, t('trade.pay.insurance.notCertified'), openCertification, {
        okText: t('trade.pay.insurance.certify'),
        isOkFilled: true,
      })
    }
    const {name, certificateNumber: idNo} = person
    const question = t('trade.pay.insurance.confirmPerson', {name, number: idNo})
    const payInsured = async () => {
      const answer = await postSubmitSHMedicalInsurance({orderId: order.orderId, orderType: 'ORDER', idNo, name})
      const link = answer?.res && insuranceLinkOf(answer.res, order, system.isIOS)
      if (!link || !(await hasOpened(link))) return showResult()
      if (!(await isStillShown(LINK_MS))) return
      const {medicalType = '', tradeOrderIdList} = order
      NavigationService.replace('Balance', {
        contractId,
        tradeId,
        tradeOrderIdList: plainIds(tradeOrderIdList),
        medicalType,
      })
    }
    showConfirmDialog(title, question, () => run(payInsured), {
      isOkFilled: true,
      cancelText: t('trade.pay.insurance.changePerson'),
      onCancel: openCertification,
    })
  }

  async function pay(code: string) {
    const hasAlipay = await isInstalled(AliPay)
    if (!(await isStillShown())) return
    const payChannel = code === 'ALIPAY_APP' && !hasAlipay ? PAY_CHANNEL_ENUM.ALIPAY_WAP : code
    const {error, outOrderNo, redirectInfo, redirectUrl} = (await openPayment(payChannel)) ?? {}
    if (payChannel === 'MOCKPAY' && !error) return showResult()
    if (!(await isStillShown())) return
    if (error) return errorModal(t('common.modal.tipTitle'), t('trade.order.groupError'), NavigationService.goBack)

    switch (payChannel) {
      case SCAN_CODE: {
        const link = (await postApiTradeOrderCustomerPay({outOrderNo}))?.redirectUrl
        if (!(await isStillShown())) return
        return link ? setScanCode(link) : Toast.info(t('common.request.refused'))
      }
      case 'ALIPAY_APP':
        return payInWallet(AliPay, {sign: typeof redirectInfo === 'object' ? redirectInfo?.orderStr : redirectInfo})
      case 'WECHATPAY_APP':
        return payInWallet(WechatPay, redirectInfo)
      case 'ALLIN_ALIPAY': {
        if (!hasAlipay) return payOnPage(redirectInfo)
        const hasLeft = !!redirectUrl && (await hasOpened(`${redirectUrl}&fromAppUrlScheme=pkzr`))
        return showResult(undefined, hasLeft ? LINK_MS : 0)
      }
      case 'ALIPAY_WAP':
        return payOnPage(redirectInfo)
    }
  }

  async function openPayment(payChannel: string) {
    const {paymentOrderId} = detail ?? {}
    try {
      return await postApiTradeOrderPayFirstPay({payChannel, paymentOrderId, contractId, environment: 'APP'})
    } catch (error) {
      // The payment may be refused because the order was paid or closed in the meantime. The page reads again after any
      // failure, but would then keep a closed order.
      if (!isUnanswered(error) && (await isStillShown())) await reload()
      throw error
    }
  }

  async function payInWallet(wallet: Wallet, payment: unknown) {
    try {
      await payBridge.pay(wallet, payment)
    } catch (error) {
      const {code, message} = error as Partial<WalletAnswer>
      if (code === PayResultCode.USER_CANCEL) return showResult({told: {status: PAYMENT_RESULT_STATUS.FAILED}})
      if (code && message) Toast.info(message) // An error without a code doesn't come from the wallet.
    }
    return showResult()
  }

  /**
   * Opens the web page of a payment. At its end the result replaces that page and the cashier below it. If the buyer
   * has gone on to another page, the result shows on the return. In a browser the page opens outside of the app, and the
   * app shows the result at once.
   */
  async function payOnPage(uri: FirstPayAnswer['redirectInfo']) {
    if (typeof uri !== 'string' || !/^https?:/i.test(uri)) return Toast.info(t('common.request.refused'))
    if (links.openSite) return (await links.openSite(uri, isStillShown)) && showResult()
    let isOver = false
    const handleUrlChange = (url: string) => {
      if (isOver || !/\/(payresult|checkout)/.test(url)) return
      isOver = true
      NavigationService.close(page)
      void showResult()
    }
    expectPayment()
    const title = t('trade.pay.AlipayPay')
    NavigationService.navigate('WebPage', {title, uri, handleUrlChange, options: {isPayment: true}})
    const page = NavigationService.getCurrentNav()?.key
  }

  async function hasOpened(link: string) {
    if (!(await links.canOpen(link)) || !(await isStillShown())) return false
    return links.open(link).then(
      () => true,
      () => false,
    )
  }

  return {
    pay: (code: string) => run(() => begin(code)),
    isPaying,
    scanCode,
    closeScanCode: () => setScanCode(''),
  }
}
