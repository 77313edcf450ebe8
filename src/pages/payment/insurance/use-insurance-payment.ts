import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {isUnanswered, mayBeDone} from '@/api/request'
import {
  postApiAgainFeeUploadIn,
  postApiWxMiPay,
  postMedicalInsuranceQueryPayResult,
  postOnlineAgainFeeUploadIn,
} from '@/api/trade/medical-insurance'
import type {InsuranceShares, InsuredOrder} from '@/api/trade/medical-insurance'
import {INSURANCE_AUTHORISATION} from '@/constants/environments'
import {PAY_CHANNEL_ENUM} from '@/constants/payment'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {PlatformError} from '@/platform/error'
import {FROM_MINI_PROGRAM} from '@/platform/mini-program-host'
import type {AppShown, MiniProgramHost} from '@/platform/mini-program-host'
import {storage} from '@/platform/storage'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {successModal} from '@/utils/dialogs'
import {getOpenId, visitMiniProgram} from '../shared/insurance/mini-programs'
import {orderOf, PLATFORM_ORDER, readPlatformOrder, resultPageOf} from '../shared/insurance/order'
import type {PlatformOrder} from '../shared/insurance/order'
import {PAY_RESULT, resultOf} from '../shared/insurance/pay-result'
import {Halt} from './halt'
import {findSettlement} from './settlement'
import type {InsuredPayment, Settlement} from './settlement'

export interface Shares extends InsuranceShares {
  /** The buyer can choose whether their own account pays too. */
  hasAccountChoice: boolean
}

/** Of all partners, only these leave that choice to the buyer. */
const PARTNERS_WITH_CHOICE = ['JM', 'SZWJCF']

/** Storage keys of the order that the buyer last went to pay for, and of the last failure. */
const LAST_ORDER = 'YYBOrderId'
const LAST_FAILURE = 'errMsg'
/** The storage key of a partner's order, left by the mini program that has sent it. */
const SENT_ORDER = 'mtOrdId'

const READING_MS = 2000
/** The time until the insurer's result has reached the backend's other records. */
const BOOKING_MS = 1000

/**
 * The payment has three steps: loading what each side pays, choosing whether the buyer's own account pays too, and
 * paying. Only one step runs at a time, including its visits to the insurer's mini programs. A `Halt` ends the payment.
 */
export function useInsurancePayment(host: MiniProgramHost, payment: InsuredPayment) {
  const {tradeOrderId, channel} = payment
  const [shares, setShares] = useState<Shares>()
  const [usesAccount, setUsesAccount] = useState(true)
  /** The choice to which the shares belong. Undefined if nobody knows. */
  const [settledChoice, setSettledChoice] = useState<boolean | undefined>(true)
  const [hasFailed, setFailed] = useState(false)
  const [isNoticeShown, setNoticeShown] = useState(false)
  const permission = useRef(payment.reset) // A permission is valid for one settlement.

  const [run, isBusy, isStillShown] = useSendOnce(async (step: (partner: PlatformOrder) => Promise<void>) => {
    const partner = await readPlatformOrder()
    try {
      await step(partner)
    } catch (error) {
      setFailed(true)
      if (!(error instanceof Halt)) throw error
      await leave(error, partner)
    }
  })

  async function leave({message, code}: Halt, {ordId, type}: PlatformOrder) {
    if (message) Toast.info(message)
    if (code) await storage.set(LAST_FAILURE, message)
    if (!(await isStillShown(code ? 0 : READING_MS))) return
    if (!code && !ordId) return NavigationService.goBack()
    const told = {payResult: PAY_RESULT.FAILED, errMsg: message}
    NavigationService.replace('PlatformEBaoResult', {orderId: ordId, type, told})
  }

  async function showNotice(remark: string, okText?: string) {
    if (!(await isStillShown())) throw new PlatformError('cancelled')
    setNoticeShown(true)
    await new Promise<void>((resolve) =>
      successModal(t('common.modal.tipTitle'), remark, resolve, {okText, onClose: resolve}),
    )
    setNoticeShown(false)
    // The dialog closes together with the page.
    if (!(await isStillShown())) throw new PlatformError('cancelled')
  }

  function show({output, orderFrom}: NonNullable<Settlement>, {ordId}: PlatformOrder, isAccountUsed: boolean) {
    setShares({...output, hasAccountChoice: !ordId || PARTNERS_WITH_CHOICE.includes(orderFrom ?? '')})
    setSettledChoice(isAccountUsed)
  }

  const begin = (shown: AppShown = {}) =>
    run(async (partner) => {
      const paidOrder = await findPaidOrder(shown, partner)
      if (paidOrder) return showResult(paidOrder)
      const reset = permission.current
      permission.current = undefined
      const announce = () => showNotice(t('trade.insurance.authorise'))
      const settlement = findSettlement({host, shown, payment: {...payment, reset}, partner, announce})
      // A new settlement ends the last one, even if its answer is lost.
      const found = await settlement.finally(() => setShares(undefined))
      if (found === 'not allowed') return offerSecondTry(partner)
      if (!found?.output) return setFailed(true) // Nobody pays an amount that the insurer hasn't named.
      show(found, partner, true)
      if (!usesAccount) await settle(false, partner) // If this fails, the choice stays, and a retry sends it again.
    })

  /** Finds the order that the buyer was paying at the insurer when the phone ended this mini program. */
  async function findPaidOrder({scene, referrerInfo}: AppShown, partner: PlatformOrder) {
    if (scene !== FROM_MINI_PROGRAM || referrerInfo?.appId === INSURANCE_AUTHORISATION) return undefined
    const lastOrder = await storage.get(LAST_ORDER)
    const order = orderOf(partner, tradeOrderId ?? lastOrder ?? undefined)
    return String(order.orderId) === lastOrder ? order : undefined
  }

  async function offerSecondTry(partner: PlatformOrder) {
    if (!(await isStillShown())) return
    const {reset, tradeOrderId: _, ...passedOn} = payment
    const {orderId, platform = channel} = orderOf(partner, tradeOrderId)
    Toast.info(t('trade.insurance.unauthorised'))
    NavigationService.replace('EBaoRefuse', {...passedOn, orderId, channel: platform})
  }

  /**
   * Asks for the shares with or without the buyer's own account. A refused choice leaves the old one in force. If no
   * shares come, or after a status of 500, nobody knows which one is, and nothing can be paid until a retry has brought
   * the shares.
   */
  async function settle(isAccountUsed: boolean, partner: PlatformOrder) {
    const upload = channel === PAY_CHANNEL_ENUM.SHEN_ZHEN_EBAO ? postApiAgainFeeUploadIn : postOnlineAgainFeeUploadIn
    const request = {...orderOf(partner, tradeOrderId), acctUsedFlag: isAccountUsed ? 1 : 0} as const
    const answer = await upload(request).catch((error) => {
      if (mayBeDone(error)) setSettledChoice(undefined)
      if (!isUnanswered(error)) throw error
      return null
    })
    if (answer?.infcode === -1) return void Toast.info(answer.err_msg || t('trade.insurance.unknownError'))
    setUsesAccount(isAccountUsed)
    if (answer?.output) show(answer, partner, isAccountUsed)
    else setSettledChoice(undefined)
  }

  const chooseAccount = (isUsed: boolean) => run((partner) => settle(isUsed, partner))

  const pay = () =>
    run(async (partner) => {
      await showNotice(t('trade.insurance.lawNotice'), t('trade.groupSkill.submit'))
      const order = orderOf(partner, tradeOrderId)
      const answer = await postApiWxMiPay({...order, openId: await getOpenId(host)})
      if (!(await isStillShown())) return
      const {err_code, err_code_des, pay_appid: appId = '', pay_url: path = ''} = answer ?? {}
      if (err_code !== '0') return fail(err_code_des || t('trade.insurance.unknownError'))
      try {
        await visitMiniProgram(host, {appId, path, envVersion: 'release'}, [LAST_ORDER, String(order.orderId)])
      } catch (error) {
        return fail(t('trade.insurance.noPaymentApp'), error)
      }
      await showResult(order)
    })

  function fail(message: string, error?: unknown) {
    Toast.fail(message)
    return storage.set(LAST_FAILURE, error instanceof Error ? `${message} ${error.message}` : message)
  }

  async function showResult(order: InsuredOrder) {
    const outcome = await postMedicalInsuranceQueryPayResult(order).catch(() => null)
    await storage.removeMultiple([PLATFORM_ORDER, SENT_ORDER])
    if (!(await isStillShown(BOOKING_MS))) return

    const {orderId, platform: type} = order
    const payResult = resultOf(outcome?.payStatus)
    const page = resultPageOf(order, outcome?.payMethod ?? channel)
    const told = {payResult}
    if (page === 'EBaoResult') return NavigationService.replace(page, {orderId, told})
    if (page) return NavigationService.replace(page, {orderId, type, told})
    await host.navigateBackMiniProgram({extraData: {payResult}})
    if (await isStillShown()) NavigationService.goBack()
  }

  // Once the shares have loaded, another visit to the insurer's permission page changes nothing. A return from anywhere
  // else loads them anew, because the insurer may have forgotten the buyer.
  const onShow = useEffectEvent((shown?: AppShown) => {
    if (!shares || shown?.referrerInfo?.appId !== INSURANCE_AUTHORISATION) void begin(shown)
  })
  useEffect(() => {
    const stop = host.onAppShow((shown) => onShow(shown))
    onShow() // This does nothing if `onAppShow` has just reported a return.
    return stop
  }, [host])

  return {
    shares,
    usesAccount,
    /** Whether the shares are those of the choice. While something is sent, the old ones stay. */
    isSettled: isBusy || settledChoice === usesAccount,
    /** There is nothing to pay, and no request is on its way. */
    hasFailed: hasFailed && !shares && !isBusy,
    isBusy: isBusy && !isNoticeShown,
    begin,
    chooseAccount,
    pay,
  }
}
