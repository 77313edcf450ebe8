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
  /** Unless it is the one at the merchant who serves the user's area. */
  card?: ShownCard | undefined
}

/** The dialog for a certain card, or for that of the user's area. */
export default function CardModal({card, isVisible, setVisible}: Props) {
  if (!card) return <AreaCardModal {...{isVisible, setVisible}} />
  return <MemberCodeModal qcCodeModalVisible={isVisible} setQcCodeModalVisible={setVisible} {...card} />
}

function AreaCardModal({isVisible, setVisible}: Props) {
  const {id, username} = useCommonData().user
  const {cardNo, merchantName} = useAutoMemberCard().memberCardInfo
  return (
    <MemberCodeModal
      qcCodeModalVisible={isVisible && !!id} // who has to sign in again gets it afterwards
      setQcCodeModalVisible={setVisible}
      cardNo={cardNo}
      storeName={merchantName || username}
    />
  )
}
