import {memo} from 'react'
import {useWindowDimensions} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Modal} from '@/kit/modal'
import {t} from '@/services/intl'
import {MemberCodePanel} from './panel'
import {styles} from './style'

interface Props {
  qcCodeModalVisible: boolean
  setQcCodeModalVisible: (isVisible: boolean) => void
  cardNo?: string
  /** The card's merchant, or whose card it is. */
  storeName?: string
}

/** What the panel leaves free of a low screen: the cross below it, and a margin. */
const ROOM_AROUND = 128

/** The user's card, to be scanned at the till. */
export const MemberCodeModal = memo(function MemberCodeModal(props: Props) {
  const {qcCodeModalVisible, setQcCodeModalVisible, cardNo, storeName} = props
  const {height} = useWindowDimensions()
  const hide = () => setQcCodeModalVisible(false)
  return (
    <Modal visible={qcCodeModalVisible} title={t('member.basic.vipCode')} onClose={hide} style={styles.column}>
      <MemberCodePanel {...{cardNo, storeName}} onLeave={hide} style={{maxHeight: height - ROOM_AROUND}} />
      <Touchable aria-label={t('common.modal.closeBtn')} style={styles.close} onPress={hide}>
        <Icon type="error" size="big" color={themes.$white} />
      </Touchable>
    </Modal>
  )
})
