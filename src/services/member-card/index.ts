import {checkCards, postReceiveCard, postReplaceMain, queryCardInfo} from '@/api/member/card'
import type {MemberCardInfo} from '@/api/member/card'
import {isUnanswered} from '@/api/request'
import {storage} from '@/platform/storage'
import {getCommonData, refresh, shopperIdOf} from '@/services/common-data'
import type {KnownCard} from '@/services/common-data/types'
import {readStoredJson} from '@/utils/stored-json'

/** What became of the free card that a merchant offers to whoever has none. */
interface CardOffer {
  /** It was shown, and not answered yet. */
  isOpen: boolean
  isReject: boolean
}

/** JSON: by merchant, or after a login or a change of place one `CardOffer` for all: nothing was offered yet. */
const OFFERS = 'MemberCardStatus'

const readOffers = () => readStoredJson<Record<string, Partial<CardOffer> | boolean | undefined>>(OFFERS, {})

export async function getCardOffer(merchantId: number | string): Promise<CardOffer> {
  const offer = (await readOffers())[merchantId]
  return {isOpen: false, isReject: false, ...(typeof offer === 'object' && offer)}
}

export const saveCardOffer = async (merchantId: number | string, offer: CardOffer) =>
  storage.set(OFFERS, JSON.stringify({...(await readOffers()), [merchantId]: offer}))

/** A guest has no card that could be asked for: everybody is offered one who hasn't refused it, or all of them. */
export const mayOfferToGuest = async (merchantId: number | string) =>
  (await readOffers()).isReject !== true && !(await getCardOffer(merchantId)).isReject

/** Every merchant may offer a card again. */
export const resetCardOffers = () => storage.set(OFFERS, JSON.stringify({isOpen: false, isReject: false}))

/** The user's card at a merchant; nothing if the answer holds no card. */
export async function getMemberCard(merchantId: number | string): Promise<Partial<MemberCardInfo> | undefined> {
  const answer = await queryCardInfo({merchantId})
  const card = answer && 'res' in answer ? answer.res : (answer as Partial<MemberCardInfo> | null)
  return card?.cardNo ? card : undefined
}

type Search = Parameters<typeof checkCards>[0]

/** The one under way. What asks for the same shares it; one that was overtaken leaves nothing in the slot. */
let search: {of: string; card: Promise<KnownCard>} | undefined

const describe = (wanted: Search) => JSON.stringify([shopperIdOf(getCommonData()), wanted])

async function askForCard(wanted: Search): Promise<KnownCard> {
  const presence = await checkCards(wanted)
  const hasCardInfo = !!presence?.hasCardInfo // null where the backend knows nothing
  const enableMerchant = !!presence?.enableMerchant
  const card = hasCardInfo ? await getMemberCard(wanted.merchantId).catch(() => undefined) : undefined
  return {...card, hasCardInfo, enableMerchant}
}

/**
 * Finds out whether the user has a card at a merchant, and keeps the card for all pages. Without a `cardNo` although
 * there is one, the card itself did not come, and is asked for again next time.
 */
export async function refreshMemberCard(wanted: Search) {
  const of = describe(wanted)
  if (search?.of !== of) search = {of, card: askForCard(wanted)}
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

/** Pages show what the slot holds: it is filled anew on their next return. */
function forgetCards() {
  search = undefined // it may have been answered before the change
  return refresh('cardInfo', undefined)
}

/** Opens a card at a merchant, or ties an old one to the account. Answers whether it worked. */
export async function receiveCard(request: Parameters<typeof postReceiveCard>[0]) {
  try {
    return !!(await postReceiveCard(request))
  } catch (error) {
    if (!isUnanswered(error) || !(await getMemberCard(request.merchantId))) throw error
    return true // only the answer was lost
  } finally {
    await forgetCards()
  }
}

/** Has another card of a merchant be the one that counts. */
export async function replaceMain(request: Parameters<typeof postReplaceMain>[0]) {
  try {
    await postReplaceMain(request)
  } catch (error) {
    // If the card is the main one now, only the answer was lost.
    if (!isUnanswered(error) || (await getMemberCard(request.merchantId))?.cardNo !== request.cardNo) throw error
  } finally {
    await forgetCards()
  }
}
