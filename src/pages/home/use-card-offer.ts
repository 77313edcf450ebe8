import {useCallback, useEffect, useState} from 'react'
import {createStore} from 'zustand/vanilla'
import {useAutoMemberCard} from '@/components/member/use-auto-member-card'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useCommonData} from '@/services/common-data'
import {getCardOffer, mayOfferToGuest, saveCardOffer} from '@/services/member-card'
import {isNumOrNumString} from '@/utils/number'

/** Whose offer was considered last. A refusal counts until another merchant serves the user, or the app starts anew. */
const lastMerchant = createStore<{id?: number | string}>(() => ({}))

async function mustOfferToUser(merchantId: number | string) {
  const isOther = lastMerchant.getState().id !== merchantId
  lastMerchant.setState({id: merchantId})
  const {isOpen, isReject} = await getCardOffer(merchantId)
  if (isOpen || (isReject && !isOther)) return false
  await saveCardOffer(merchantId, {isOpen: true, isReject: false})
  return true
}

/** Whether the merchant's free card is to be offered now, to guests and to users without one, and what ends that. */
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
  // Each place that a user moves to is a new occasion. To a guest only the merchant counts.
  const occasion = isGuest ? offer : `${offer} ${latitude},${longitude}`

  useEffect(() => {
    if (!mayOffer) return
    const asked = isGuest ? mayOfferToGuest(merchantId) : mustOfferToUser(merchantId)
    void asked.then((must) => must && setDue(offer))
  }, [occasion, offer, mayOffer, isGuest, merchantId])

  const settle = useCallback(() => setDue(''), [])
  return [!!due && due === offer, settle] as const
}
