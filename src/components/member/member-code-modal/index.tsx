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
  /** The merchant's name, or the card owner's if that is unknown. */
  storeName?: string
}

/** The height that the panel leaves free for the close button and a margin. */
const ROOM_AROUND = 128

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
