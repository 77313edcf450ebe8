import {useEffect} from 'react'
import {MemberCardModal} from '@/components/member/member-card-modal'
import {useCardOffer} from './use-card-offer'

interface Props {
  canOfferCard: boolean
  isOffering: boolean
  setOffering: (isOffering: boolean) => void
}

/** Offers the free member card after the waiting pop-ups. Later pop-ups wait until the offer is closed. */
export function CardOffer({canOfferCard, isOffering, setOffering}: Props) {
  const [isDue, settle] = useCardOffer()
  useEffect(() => {
    if (!isDue || !canOfferCard) return
    settle()
    setOffering(true)
  }, [isDue, canOfferCard, settle, setOffering])
  return <MemberCardModal visible={isOffering} onClose={() => setOffering(false)} />
}
