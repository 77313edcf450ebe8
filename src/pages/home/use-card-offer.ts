import {useCallback, useEffect, useState} from 'react'
import {createStore} from 'zustand/vanilla'
import {useAutoMemberCard} from '@/components/member/use-auto-member-card'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useCommonData} from '@/services/common-data'
import {getCardOffer, mayOfferCardToGuest, saveCardOffer} from '@/services/member-card'
import {isNumOrNumString} from '@/utils/number'

/**
 * The merchant whose offer was considered last. A refusal counts until another merchant serves the user, or the app is
 * restarted.
 */
const lastMerchant = createStore<{id?: number | string}>(() => ({}))

async function mustOfferCardToUser(merchantId: number | string) {
  const isOther = lastMerchant.getState().id !== merchantId
  lastMerchant.setState({id: merchantId})
  const {isOpen, isReject} = await getCardOffer(merchantId)
  if (isOpen || (isReject && !isOther)) return false
  await saveCardOffer(merchantId, {isOpen: true, isReject: false})
  return true
}

/**
 * Tells whether to offer the merchant's free card now. Guests and users without a card get the offer. The returned
 * function ends it.
 */
export function useCardOffer() {
  const {user, merchantInfo} = useCommonData()
  const {latitude, longitude} = useCommonPosition().location
  const {hasCard, isFailed} = useAutoMemberCard()
  const {merchantId, isQX} = merchantInfo

  const isGuest = !user.id
  const mayOffer =
    !!merchantId && !isQX && (isGuest ? isNumOrNumString(merchantInfo.id) : !isFailed && hasCard.hasCardInfo === false)
  const offer = mayOffer ? `${user.id}/${merchantId}` : ''
  const [due, setDue] = useState('')
  // Users are asked again at each new place, and guests only for another merchant.
  const occasion = isGuest ? offer : `${offer} ${latitude},${longitude}`

  useEffect(() => {
    if (!mayOffer) return
    const asked = isGuest ? mayOfferCardToGuest(merchantId) : mustOfferCardToUser(merchantId)
    void asked.then((must) => must && setDue(offer))
  }, [occasion, offer, mayOffer, isGuest, merchantId])

  const settle = useCallback(() => setDue(''), [])
  return [!!due && due === offer, settle] as const
}
