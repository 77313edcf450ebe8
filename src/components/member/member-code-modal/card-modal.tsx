/*
 * Chooses whose card the code dialog shows: the one passed in, or else the one of the user's area.
 */
import {useState} from 'react'
import {useHasBeen} from '@/hooks/use-has-been'
import {useCommonData} from '@/services/common-data'
import {useAutoMemberCard} from '../use-auto-member-card'
import {MemberCodeModal} from '.'

export interface ShownCard {
  cardNo: string | undefined
  storeName: string | undefined
}

interface Props {
  visible: boolean
  onClose: () => void
  /** Without this, the dialog shows the card of the user's area. */
  card?: ShownCard | undefined
}

export default function CardModal({card, visible, onClose}: Props) {
  if (!card) return <AreaCardModal {...{visible, onClose}} />
  return <MemberCodeModal {...{visible, onClose}} {...card} />
}

/**
 * A component of its own, so that a dialog with a given `card` doesn't ask for the area's card.
 */
function AreaCardModal({visible, onClose}: Props) {
  const {id, username} = useCommonData().user
  // State keeps the id of the first render, so a later change of user can be noticed.
  const [ownerId] = useState(id)
  const hasSignedOut = useHasBeen(id !== ownerId)
  const {cardNo, merchantName} = useAutoMemberCard({isLive: visible}).memberCardInfo
  return (
    <MemberCodeModal
      visible={visible && !hasSignedOut} // Whoever signs in later would find the dialog open.
      onClose={onClose}
      cardNo={cardNo}
      storeName={merchantName || username}
    />
  )
}
