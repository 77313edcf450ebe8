/*
 * The sheet in which the user writes a comment or a reply. It keeps no state of its own: the
 * draft, which the bar uses too, holds the text, the person answered and whether the sheet is
 * open.
 */
import {View} from 'react-native'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {TextInput} from '@/kit/text'
import {t} from '@/services/intl'
import {SendButton} from './send-button'
import {styles} from './style'
import type {useDraft} from './use-draft'
import {Whom, whomOf} from './whom'

export function CommentSheet({draft}: {draft: ReturnType<typeof useDraft>}) {
  const {text, answered, isOpen, isSending, canSend, close, write, send} = draft
  // The keyboard's send key works even while the button is disabled, so it relies on send to
  // ignore a blank text. Sending resets the draft, which also closes the sheet.
  return (
    <BottomSheet visible={isOpen} onClose={close} closable={false} useScrollView={false} style={styles.sheet}>
      <View style={styles.row}>
        <View style={styles.field}>
          <Whom draft={draft} />
          <TextInput
            autoFocus
            placeholder={whomOf(answered) || t('article.articleComment.inputPlaceholder')}
            value={text}
            onChangeText={write}
            returnKeyType="send"
            submitBehavior="submit"
            onSubmitEditing={() => void send()}
            style={styles.input}
          />
        </View>
        <SendButton isSending={isSending} onPress={canSend ? send : undefined} />
      </View>
    </BottomSheet>
  )
}
