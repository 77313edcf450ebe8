import {checkCards, postReceiveCard, postReplaceMain, queryCardInfo} from '@/api/member/card'
import type {MemberCardInfo} from '@/api/member/card'
import {getSession, sendForAll, sendWith} from '@/api/request'
import {storage} from '@/platform/storage'
import {getCommonData, isBackendOut, refresh, shopperIdOf} from '@/services/common-data'
import {isSignedOutError} from '@/services/common-data/slots'
import type {KnownCard} from '@/services/common-data/types'
import {findIfLost} from '@/services/failures'
import {readStoredJson} from '@/utils/stored-json'

/** The state of the free card that a merchant offers to people without one. */
interface CardOffer {
  /** The offer was shown, and isn't answered yet. */
  isOpen: boolean
  isReject: boolean
}

/**
 * The storage key of all offers. The JSON holds a `CardOffer` for each merchant. After a login or a change of place, it
 * is a single `CardOffer`, which means that nothing was offered yet.
 */
const OFFERS = 'MemberCardStatus'

const readOffers = () => readStoredJson<Record<string, Partial<CardOffer> | boolean | undefined>>(OFFERS, {})

export async function getCardOffer(merchantId: number | string): Promise<CardOffer> {
  const offer = (await readOffers())[merchantId]
  return {isOpen: false, isReject: false, ...(typeof offer === 'object' && offer)}
}

export const saveCardOffer = async (merchantId: number | string, offer: CardOffer) =>
  storage.set(OFFERS, JSON.stringify({...(await readOffers()), [merchantId]: offer}))

/**
 * Nobody knows which cards a guest has. So each guest is offered one, unless they have refused this merchant's or all
 * cards.
 */
export const mayOfferCardToGuest = async (merchantId: number | string) =>
  (await readOffers()).isReject !== true && !(await getCardOffer(merchantId)).isReject

export const resetCardOffers = () => storage.set(OFFERS, JSON.stringify({isOpen: false, isReject: false}))

export async function getMemberCard(merchantId: number | string): Promise<Partial<MemberCardInfo> | undefined> {
  const answer = await queryCardInfo({merchantId})
  const card = answer && 'res' in answer ? answer.res : (answer as Partial<MemberCardInfo> | null)
  return card?.cardNo ? card : undefined
}

type Search = Parameters<typeof checkCards>[0]

/**
 * The request under way. Calls for the same card share it. If another request overtakes it, it doesn't write to the
 * slot.
 */
let search: {of: string; card: Promise<KnownCard>} | undefined

const describe = (wanted: Search) => JSON.stringify([getSession(), shopperIdOf(getCommonData()), wanted])

/** Whether this failure is an answer. Some backends refuse to tell the card of somebody who has none. */
export const isRefusal = (error: unknown) => !isBackendOut(error) && !isSignedOutError(error)

/** People may be at a till, so an expired login doesn't open the login page. They see what is known. */
async function renewCard(merchantId: number | string, known: KnownCard): Promise<KnownCard> {
  // This doesn't ask for `hasCardInfo`, which depends on the area and could hide a valid card.
  const card = await sendWith({preventToLogin: true}, () => getMemberCard(merchantId)).catch((error: unknown) => {
    if (!isRefusal(error)) throw error
  })
  return card ? {...card, hasCardInfo: true, enableMerchant: known.enableMerchant} : known
}

async function askForCard(wanted: Search): Promise<KnownCard> {
  const known = getCommonData().cardInfo?.[wanted.merchantId]
  if (known) return renewCard(wanted.merchantId, known)
  const presence = await checkCards(wanted)
  const hasCardInfo = !!presence?.hasCardInfo // The answer is null if the backend knows nothing.
  const enableMerchant = !!presence?.enableMerchant
  const card = hasCardInfo ? await getMemberCard(wanted.merchantId).catch((error: unknown) => ({error})) : undefined
  return {...card, hasCardInfo, enableMerchant}
}

/**
 * Finds out whether the user has a card at a merchant, and keeps the card for all pages. If `hasCardInfo` is true but
 * `cardNo` is missing, the card itself couldn't be loaded, and the next call asks for it again.
 */
export async function refreshMemberCard(wanted: Search) {
  const of = describe(wanted)
  if (search?.of !== of) search = {of, card: sendForAll(() => askForCard(wanted))}
  const own = search
  try {
    const card = await own.card
    const isWanted = search === own && of === describe(wanted)
    if (isWanted && (card.cardNo || !card.hasCardInfo)) await keepCard(wanted.merchantId, card)
    return card
  } finally {
    if (search === own) search = undefined
  }
}

export const keepCard = (merchantId: number | string, card: KnownCard) =>
  refresh('cardInfo', (now) => ({...now, [merchantId]: card}))

/** Pages show this slot, and fill it again on their next return. */
export function forgetCards() {
  search = undefined // The request under way may have been answered before the change.
  return refresh('cardInfo', undefined)
}

/** Opens a card at a merchant, or links an old one to the account. */
export async function receiveCard(request: Parameters<typeof postReceiveCard>[0]) {
  await findIfLost(postReceiveCard(request), () => getMemberCard(request.merchantId)).finally(forgetCards)
}

/** Makes another card the user's main card at a merchant. */
export async function replaceMainCard(request: Parameters<typeof postReplaceMain>[0]) {
  const isMain = async () => (await getMemberCard(request.merchantId))?.cardNo === request.cardNo
  await findIfLost(postReplaceMain(request), isMain).finally(forgetCards)
}
