import {useEffect} from 'react'
import {MemberCardModal} from '@/components/member/member-card-modal'
import {useCardOffer} from './use-card-offer'

interface Props {
  /** No pop-up is on the screen or waits for its turn. */
  isFree: boolean
  isOffering: boolean
  setOffering: (isOffering: boolean) => void
}

/** The free member card comes after the pop-ups that are there; those that come later wait for it. */
export function CardOffer({isFree, isOffering, setOffering}: Props) {
  const [isDue, settle] = useCardOffer()
  useEffect(() => {
    if (!isDue || !isFree) return
    settle()
    setOffering(true)
  }, [isDue, isFree, settle, setOffering])
  return <MemberCardModal memberCardVisiable={isOffering} setMemberCardVisiable={setOffering} />
}
