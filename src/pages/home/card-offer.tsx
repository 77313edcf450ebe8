import {useEffect} from 'react'
import {MemberCardModal} from '@/components/member/member-card-modal'
import {useIsCovered} from '@/kit/portal'
import {useCardOffer} from './use-card-offer'

interface Props {
  canOfferCard: boolean
  isOffering: boolean
  setOffering: (isOffering: boolean) => void
}

/**
 * Offers the free member card after the waiting pop-ups, and after a message of the app, such as that an account was
 * deleted. Later pop-ups wait until the offer is closed.
 */
export function CardOffer({canOfferCard, isOffering, setOffering}: Props) {
  const [isDue, settle] = useCardOffer()
  const isCovered = useIsCovered()
  useEffect(() => {
    if (!isDue || !canOfferCard || isCovered) return
    settle()
    setOffering(true)
  }, [isDue, canOfferCard, isCovered, settle, setOffering])
  function close() {
    settle() // If the place was changed meanwhile, the next offer is waiting already. The answer counts for that one too.
    setOffering(false)
  }
  return <MemberCardModal visible={isOffering} onClose={close} />
}
