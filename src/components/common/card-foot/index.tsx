import {View} from 'react-native'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Checkbox} from '@/kit/checkbox'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {showConfirmDialog} from '@/utils/dialogs'
import {styles} from './style'

interface Props {
  /** Names the card's record in the question before its deletion. */
  about: string | undefined
  /** The text of the checkbox. */
  text?: string
  isDefault?: boolean | null | undefined
  /** Called when the checkbox is pressed, even if this card is the default already. Without it there is no checkbox. */
  onMakeDefault?: () => void
  onEdit?: (() => void) | undefined
  /** Called after the user has confirmed the deletion. */
  onRemove?: (() => void) | undefined
  questionTitle?: string
}

/**
 * The last row of a card in a list that the user keeps, such as addresses. It makes the card the default, edits or
 * deletes it.
 */
export function CardFoot({about, text, isDefault, onMakeDefault, onEdit, onRemove, questionTitle}: Props) {
  const remove = t('common.action.delete')
  const ask = () =>
    showConfirmDialog(questionTitle ?? remove, t('common.action.areYouSureToDelete'), onRemove, {
      about,
      okText: remove,
      isOkFilled: true,
    })
  return (
    <View style={styles.foot}>
      {onMakeDefault && (
        <Checkbox checked={!!isDefault} onChange={() => onMakeDefault()}>
          {text}
        </Checkbox>
      )}
      <View style={styles.actions}>
        {onEdit && <Action icon="edit1" text={t('common.action.edit')} onPress={onEdit} />}
        {onRemove && <Action icon="ashcan" text={remove} onPress={ask} />}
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
