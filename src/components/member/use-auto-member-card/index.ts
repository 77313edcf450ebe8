import type {CardPresence, MemberCardInfo} from '@/api/member/card'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {areaQueryOf} from '@/services/area-merchant'
import {useCommonData} from '@/services/common-data'
import {isRefusal, refreshMemberCard} from '@/services/member-card'

export interface AreaCard {
  /** Empty until the card has loaded, and if there is none. */
  memberCardInfo: Partial<MemberCardInfo>
  /** Empty until the card has loaded, or until it is known that there is none. */
  hasCard: Partial<CardPresence>
  /** Loading has failed. `retry` asks again, and so does each return to the page. */
  isFailed: boolean
  error: unknown
  retry: () => void
}

const NOTHING = {}
/** Used for merchants without cards, and after a refusal, so that the shopper can still try to open a card. */
const NO_CARD: CardPresence = {hasCardInfo: false, enableMerchant: true}

/**
 * The user's card at the merchant who serves their area. Pages share the answer. Where its code is shown, `isLive` asks
 * again each time, because a store may have opened or replaced the card.
 */
export function useAutoMemberCard({isLive = false} = {}): AreaCard {
  const {user, merchantInfo, cardInfo} = useCommonData()
  const {location, loading} = useCommonPosition()
  const {merchantId, isQX} = merchantInfo
  const known = merchantId ? cardInfo?.[merchantId] : undefined

  const mayHaveCard = !!user.id && !!merchantId && !isQX
  const mustAsk = mayHaveCard && (known ? isLive : !loading)
  const {data, error, isLoading, refetch} = useAnswer(
    mustAsk ? refreshMemberCard : null,
    {merchantId: merchantId ?? '', ...areaQueryOf(location)},
    {exact: true, isLive},
  )

  // A known card also shows while it is asked for again, and if that fails. But only a new answer can tell that there
  // still is no card.
  const isKnown = !!known && (!isLive || !!known.cardNo)
  const card = isKnown ? known : data
  const isError = !!error && !isKnown
  const isMissing = !!card?.hasCardInfo && !card.cardNo
  const isRefused = isError && isRefusal(error)
  return {
    memberCardInfo: (card?.hasCardInfo && card) || NOTHING,
    hasCard: isQX || isRefused ? NO_CARD : (!isError && !isMissing && card) || NOTHING,
    isFailed: isError || (!isLoading && isMissing),
    error: error ?? card?.error,
    retry: refetch,
  }
}
