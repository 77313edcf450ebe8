/*
 * Draws the menu as a panel that slides in from the top over a mask, with a cross above a grid of
 * entries. `ViewMoreModal` keeps no state: the page owns `visible` and has to change it when
 * `onClose` is called. `entriesOf` turns `btns` into entries, and `MenuEntry` draws each one and
 * passes its handler to the touch area.
 */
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
  /**
   * Without this the panel holds only the cross.
   */
  btns?: readonly EntryChoice[]
}

/**
 * The menu behind the button "more" in a page's header. It stays open below a page that it opens: only the mask and the
 * cross close it.
 */
export const ViewMoreModal = ({visible, onClose, btns}: Props) => (
  <Overlay
    visible={visible}
    opacity={0.3}
    animation="slideInDown"
    label={t('common.viewMoreModal.viewMore')}
    offset={{top: 0, bottom: 0, height: 'auto'}}
    onPress={onClose}
  >
    <View collapsable={false} style={styles.panel}>
      <View style={styles.closeRow}>
        <HeaderButton icon="close" label={t('common.modal.closeBtn')} onPress={onClose} />
      </View>
      <View style={styles.entries}>
        {entriesOf(btns).map((entry, index) => (
          <MenuEntry key={index} {...entry} />
        ))}
      </View>
    </View>
  </Overlay>
)

/**
 * `iconRender` wins over `icon`, for an icon that is a component of its own, such as the messages
 * button. Without `text` only the disc is drawn.
 */
const MenuEntry = ({icon, text, onPress, iconRender}: Entry) => (
  <Touchable role="link" style={styles.entry} onPress={onPress}>
    <View style={styles.disc}>{iconRender ? iconRender() : <Icon type={icon} style={styles.icon} />}</View>
    {!!text && (
      <Text numberOfLines={1} style={styles.text}>
        {t(text)}
      </Text>
    )}
  </Touchable>
)
