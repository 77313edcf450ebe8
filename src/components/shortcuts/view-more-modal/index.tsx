import {View} from 'react-native'
import {HeaderButton} from '@/components/common/header/header-button'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {Overlay} from '@/kit/overlay'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {entriesOf} from './entries'
import type {Entry, EntryChoice} from './entries'
import {styles} from './style'

interface Props {
  visible?: boolean
  onClose: () => void
  /** What it offers, in this order. */
  btns?: readonly EntryChoice[]
  /** How many entries stand in a row. */
  rowNum?: number
  showClose?: boolean
  /** Where it begins, from the top of the screen. */
  titleHeight?: number
}

/**
 * The menu that drops from the top when "more" in a page's header is pressed. It stays open below the page that an entry
 * opens: only the mask and the cross call `onClose`.
 */
export const ViewMoreModal = ({visible, onClose, btns, rowNum = 5, showClose = true, titleHeight = 0}: Props) => (
  <Overlay
    visible={visible}
    opacity={0.3}
    animation="slideInDown"
    label={t('common.viewMoreModal.viewMore')}
    offset={{top: titleHeight, bottom: 0, height: 'auto'}}
    onPress={onClose}
  >
    <View collapsable={false} style={styles.panel}>
      {showClose && (
        <View style={styles.closeRow}>
          <HeaderButton icon="close" label={t('common.modal.closeBtn')} onPress={onClose} />
        </View>
      )}
      <View style={styles.entries}>
        {entriesOf(btns).map((entry, index) => (
          <MenuEntry key={index} {...entry} width={`${Math.floor(100 / rowNum)}%`} />
        ))}
      </View>
    </View>
  </Overlay>
)

const MenuEntry = ({icon, text, onPress, iconRender, width}: Entry & {width: `${number}%`}) => (
  <Touchable role="link" style={[styles.entry, {width}]} onPress={onPress}>
    <View style={styles.disc}>{iconRender ? iconRender() : <Icon type={icon} style={styles.icon} />}</View>
    {!!text && (
      <Text numberOfLines={1} style={styles.text}>
        {t(text)}
      </Text>
    )}
  </Touchable>
)
