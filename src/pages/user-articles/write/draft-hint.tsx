/*
 * Shows a line that leads to the saved drafts, with a cross that hides it. The closing is held in
 * the component's own state, so the hint is back after a new mount. Opening the drafts doesn't
 * hide it; `onOpen` leaves everything further to the caller.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

export function DraftHint({onOpen}: {onOpen: () => void}) {
  const [isClosed, setClosed] = useState(false)
  if (isClosed) return null
  return (
    <View style={styles.hint}>
      <Text style={styles.hintText}>{t('contentArea.postArticle.tips')}</Text>
      <Touchable style={styles.hintReach} onPress={onOpen}>
        <Text style={styles.hintLink}>{t('contentArea.postArticle.clickToGo')}</Text>
      </Touchable>
      <Touchable aria-label={t('common.modal.closeBtn')} style={styles.hintClose} onPress={() => setClosed(true)}>
        <Icon type="cross" size={14} style={styles.hintCross} />
      </Touchable>
    </View>
  )
}
