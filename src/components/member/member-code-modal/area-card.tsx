import {useCommonData} from '@/services/common-data'
import {useAutoMemberCard} from '../use-auto-member-card'
import {MemberCodeModal} from '.'

interface Props {
  isVisible: boolean
  setVisible: (isVisible: boolean) => void
}

/** The dialog for the card at the merchant who serves the user's area. */
export default function AreaCardModal({isVisible, setVisible}: Props) {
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
