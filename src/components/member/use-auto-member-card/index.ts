import type {CardPresence, MemberCardInfo} from '@/api/member/card'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useCommonData} from '@/services/common-data'
import {refreshMemberCard} from '@/services/member-card'
import {areaQueryOf} from '@/services/position'

interface AreaCard {
  /** An empty record until the card is known, and without one. */
  memberCardInfo: Partial<MemberCardInfo>
  /** An empty record until it is known whether there is a card. */
  hasCard: Partial<CardPresence>
  /** The card, or whether there is one, could not be found out: `retry` asks again, as each return does. */
  isFailed: boolean
  retry: () => void
}

const NOTHING = {}
/** Where cards are none of the app's business, or nothing could be found out: the shopper may try to open one. */
const NO_CARD: CardPresence = {hasCardInfo: false, enableMerchant: true}

/** The user's card at the merchant who serves their area. All pages share what one of them has found out. */
export function useAutoMemberCard(): AreaCard {
  const {user, merchantInfo, cardInfo} = useCommonData()
  const {location, loading} = useCommonPosition()
  const {merchantId, isQX} = merchantInfo
  const known = merchantId ? cardInfo?.[merchantId] : undefined

  const mustAsk = !!user.id && !!merchantId && !isQX && !known && !loading
  const {data, isError, isLoading, refetch} = useAnswer(
    mustAsk ? refreshMemberCard : null,
    {merchantId: merchantId ?? '', ...areaQueryOf(location)},
    {exact: true},
  )

  const card = known ?? data
  return {
    memberCardInfo: (card?.hasCardInfo && card) || NOTHING,
    hasCard: isQX || isError ? NO_CARD : (card ?? NOTHING),
    isFailed: isError || (!isLoading && !!card?.hasCardInfo && !card.cardNo),
    retry: refetch,
  }
}
