import {useCommonData} from '@/services/common-data'
import {useAutoMemberCard} from '../use-auto-member-card'
import {MemberCodeModal} from '.'

export interface ShownCard {
  cardNo: string | undefined
  storeName: string | undefined
}

interface Props {
  isVisible: boolean
  setVisible: (isVisible: boolean) => void
  /** Without this, the dialog shows the card of the user's area. */
  card?: ShownCard | undefined
}

export default function CardModal({card, isVisible, setVisible}: Props) {
  if (!card) return <AreaCardModal {...{isVisible, setVisible}} />
  return <MemberCodeModal qcCodeModalVisible={isVisible} setQcCodeModalVisible={setVisible} {...card} />
}

function AreaCardModal({isVisible, setVisible}: Props) {
  const {id, username} = useCommonData().user
  const {cardNo, merchantName} = useAutoMemberCard().memberCardInfo
  return (
    <MemberCodeModal
      qcCodeModalVisible={isVisible && !!id} // If the user has to sign in again, the dialog hides until then.
      setQcCodeModalVisible={setVisible}
      cardNo={cardNo}
      storeName={merchantName || username}
    />
  )
}
