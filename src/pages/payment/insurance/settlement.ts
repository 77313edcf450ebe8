import {
  postApiBeforePayOrder,
  postQueryMedicalPresettle,
  postWechatMedicalAuthUrl,
  postWechatQueryAuthResult,
} from '@/api/trade/medical-insurance'
import type {InsuranceShares} from '@/api/trade/medical-insurance'
import {INSURANCE_AUTHORISATION} from '@/constants/environments'
import {PAY_CHANNEL_ENUM} from '@/constants/payment'
import type {AppShown, MiniProgramHost} from '@/platform/mini-program-host'
import {storage} from '@/platform/storage'
import {t} from '@/services/intl'
import {askPermission, authCodeIn, getOpenId} from '../shared/insurance/mini-programs'
import {orderOf} from '../shared/insurance/order'
import type {PlatformOrder} from '../shared/insurance/order'
import {Halt, haltIfRefused, needText, unlessRefused} from './halt'

export interface InsuredPayment {
  contractId?: number | string
  /** The order's code at the insurance. */
  outCode?: string
  longitude?: string
  latitude?: string
  tradeOrderId?: number | string
  /** A `PAY_CHANNEL_ENUM`, or for a partner's order the partner's code. */
  channel?: string
  /** The permission that the buyer has given at a second try. It is an object, so that no link can bring one. */
  reset?: {payAuthNo: string}
}

export type Settlement = {output?: InsuranceShares | null; orderFrom?: string | null} | null

interface Options {
  host: MiniProgramHost
  /** How the person has come to the page. */
  shown: AppShown
  payment: InsuredPayment
  partner: PlatformOrder
  /** Called before the buyer is sent to the insurer. */
  announce: () => Promise<void>
}

/** This note in the storage says that the buyer has left this page for the insurer. */
const LEFT_FROM = 'from'
const THIS_PAGE = 'pay'

/** Asks the insurer what each side pays, after the buyer has allowed that. */
export async function findSettlement({
  host,
  shown,
  payment,
  partner,
  announce,
}: Options): Promise<Settlement | 'not allowed'> {
  const {tradeOrderId, channel, reset} = payment
  if (!reset && !partner.ordId && channel !== PAY_CHANNEL_ENUM.SHENZHEN_ONLINE_MEDICAL) return prepare(payment)

  const order = orderOf(partner, tradeOrderId)
  const visitInsurer = async () => {
    const path = await needText(postWechatMedicalAuthUrl(order), 'trade.insurance.noAuthPage')
    await announce()
    return askPermission(host, path, 'trial', [LEFT_FROM, THIS_PAGE]).catch(() => {
      if (partner.ordId) throw new Halt(t('trade.insurance.noAuthApp'), '700')
    })
  }
  const findPermission = async () => {
    const isBack = shown.referrerInfo?.appId === INSURANCE_AUTHORISATION && (await storage.get(LEFT_FROM)) === THIS_PAGE
    const authCode = isBack ? authCodeIn(shown) : await visitInsurer()
    await storage.remove(LEFT_FROM)
    if (authCode === undefined) return undefined
    const openId = await getOpenId(host)
    return needText(postWechatQueryAuthResult({...order, authCode, openId}), 'trade.insurance.noShares')
  }

  const payAuthNo = reset?.payAuthNo || (await findPermission())
  if (!payAuthNo) return 'not allowed'
  return unlessRefused(postQueryMedicalPresettle({...order, payAuthNo}), 'trade.insurance.refused')
}

/** Some insurances need no permission. */
async function prepare({contractId, outCode, longitude, latitude}: InsuredPayment) {
  const request = postApiBeforePayOrder({id: contractId, outCode, longitude, latitude})
  const answer = await request.catch(haltIfRefused('')) // The request has shown its message.
  if (answer?.infcode === -1) throw new Halt(answer.err_msg || t('trade.insurance.unknownError'))
  return answer
}
