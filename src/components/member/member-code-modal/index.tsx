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
  visible: boolean
  onClose: () => void
  cardNo?: string
  /** The merchant's name, or the card owner's if that is unknown. */
  storeName?: string
}

/** The height that the panel leaves free for the close button and a margin. */
const ROOM_AROUND = 128

export const MemberCodeModal = memo(function MemberCodeModal(props: Props) {
  const {visible, onClose, cardNo, storeName} = props
  const {height} = useWindowDimensions()
  return (
    <Modal visible={visible} title={t('member.basic.vipCode')} onClose={onClose} style={styles.column}>
      <MemberCodePanel {...{cardNo, storeName}} onLeave={onClose} style={{maxHeight: height - ROOM_AROUND}} />
      <Touchable aria-label={t('common.modal.closeBtn')} style={styles.close} onPress={onClose}>
        <Icon type="error" size="big" color={themes.$white} />
      </Touchable>
    </Modal>
  )
})
