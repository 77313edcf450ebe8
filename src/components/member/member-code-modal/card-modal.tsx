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

function AreaCardModal({visible, onClose}: Props) {
  const {id, username} = useCommonData().user
  const {cardNo, merchantName} = useAutoMemberCard().memberCardInfo
  return (
    <MemberCodeModal
      visible={visible && !!id} // If the user has to sign in again, the dialog hides until then.
      onClose={onClose}
      cardNo={cardNo}
      storeName={merchantName || username}
    />
  )
}
