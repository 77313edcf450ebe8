import {View} from 'react-native'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Checkbox} from '@/kit/checkbox'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  /** Beside the box: "default", or "make default". */
  text?: string
  isDefault?: boolean | null | undefined
  /** The box was pressed, also that of the default one. Without this there is no box. */
  onMakeDefault?: () => void
  onEdit?: (() => void) | undefined
  onRemove?: (() => void) | undefined
}

/** Ends the card of something that a person keeps several of, such as addresses: default or not, edit, delete. */
export function CardFoot({text, isDefault, onMakeDefault, onEdit, onRemove}: Props) {
  return (
    <View style={styles.foot}>
      {onMakeDefault && (
        <Checkbox checked={!!isDefault} onChange={() => onMakeDefault()}>
          {text}
        </Checkbox>
      )}
      <View style={styles.actions}>
        {onEdit && <Action icon="edit1" text={t('common.action.edit')} onPress={onEdit} />}
        {onRemove && <Action icon="ashcan" text={t('common.action.delete')} onPress={onRemove} />}
      </View>
    </View>
  )
}

const Action = ({icon, text, onPress}: {icon: 'edit1' | 'ashcan'; text: string; onPress: () => void}) => (
  <Touchable style={styles.action} onPress={() => onPress()}>
    <KitIcon name={icon} size={16} color={themes.$colorIconBase} />
    <Text numberOfLines={1} style={styles.actionText}>
      {text}
    </Text>
  </Touchable>
)
