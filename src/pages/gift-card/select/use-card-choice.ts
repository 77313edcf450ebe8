import {useRef, useState} from 'react'
import {xor} from 'es-toolkit/array/xor'
import {isUnanswered, withOptionsOfNow} from '@/api/request'
import {postApiTradeOrderRender} from '@/api/trade/checkout'
import type {BenefitParam, CardBenefit} from '@/api/trade/checkout'
import {BENEFIT_TYPE, OPERATION_PROMOTION_TYPE} from '@/constants/campaign'
import {useReadAgain} from '@/hooks/use-read-again'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendOnce} from '@/hooks/use-send-once'
import {resolveReferences} from '@/services/checkout/answer'
import {getCommonData, refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'

declare module '@/services/navigation/types' {
  interface RouteParams {
    SelectCard: {selectedCards?: BenefitParam[]}
  }
}

/**
 * Keeps the cards that the buyer ticks. After each change the backend tells which cards the order uses, and which
 * amounts. If its answer is lost, the cards stay as the buyer has ticked them, and the checkout asks again.
 */
export function useCardChoice() {
  const {selectedCards = []} = useRouteParams<'SelectCard'>({selectedCards: 'object'})
  const chosen = useRef(selectedCards)
  const last = useRef<Promise<unknown>>(Promise.resolve())
  const [waiting, setWaiting] = useState(0)
  /** The ticked cards, as long as the backend hasn't told their amounts. */
  const [unpriced, setUnpriced] = useState(() => (isPricedWith(selectedCards) ? undefined : selectedCards))

  /**
   * Changes are sent one after the other, so that none is lost to an older answer. A refused change doesn't affect the
   * others.
   */
  const change = async (next: (cards: BenefitParam[]) => BenefitParam[]) => {
    const price = withOptionsOfNow(async () => {
      const cards = next(chosen.current)
      const failure = await priceWith(cards).catch((error) => error)
      if (failure && !isUnanswered(failure)) throw failure
      if (failure && cards === chosen.current) return // The last amounts are still those of these cards.
      chosen.current = cards
      setUnpriced(failure && cards)
    })
    const pricing = last.current.then(price)
    last.current = pricing.catch(() => {})
    setWaiting((count) => count + 1)
    await pricing.finally(() => setWaiting((count) => count - 1))
  }

  const tick = ({benefitId, activity}: CardBenefit, isTicked: boolean) =>
    change((cards) => {
      const others = cards.filter((card) => card.benefitId !== benefitId)
      const {id: activityId, shopId} = activity ?? {}
      return isTicked ? [...others, {activityId, benefitId, shopId, benefitType: BENEFIT_TYPE.card}] : others
    })

  /** The card as the buyer has ticked it. */
  function asTicked(card: CardBenefit): CardBenefit {
    if (!unpriced) return card
    const checked = unpriced.map(idOf).includes(card.benefitId)
    return {...card, currentUse: undefined, activity: {...card.activity, checked}}
  }

  const [confirm, , isStillShown] = useSendOnce(async () => {
    await refresh('preOrderCommonData', (now) => ({...now, selectedCards: chosen.current}))
    if (await isStillShown()) NavigationService.goBack()
  })

  const reprice = () => change((cards) => cards)
  useReadAgain(() => reprice().catch(() => {})) // The page then keeps the old amounts.

  return {asTicked, tick, reprice, isPricing: waiting > 0, confirm}
}

const idOf = ({benefitId}: CardBenefit | BenefitParam) => benefitId

/** Whether the checkout's last answer is about these cards. */
function isPricedWith(cards: BenefitParam[]) {
  const {availableList} = getCommonData().cardCommonData?.preOrderData.benefitInfo ?? {}
  const used = (availableList ?? []).filter(({activity}) => activity?.checked)
  return !xor(used.map(idOf), cards.map(idOf)).length
}

/** Repeats the checkout's last request with these cards. */
async function priceWith(cards: BenefitParam[]) {
  const {calculationRequest} = getCommonData().cardCommonData ?? {}
  if (!calculationRequest) return
  const answer = await postApiTradeOrderRender({
    ...calculationRequest,
    benefitParams: cards,
    extraParam: {...calculationRequest.extraParam, currentPromotionType: OPERATION_PROMOTION_TYPE.card},
  })
  const preOrderData = resolveReferences(answer)
  // The buyer may have left and opened another checkout meanwhile.
  await refresh('cardCommonData', (now) =>
    now?.calculationRequest === calculationRequest ? {...now, preOrderData} : now,
  )
}
