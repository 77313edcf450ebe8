import {View} from 'react-native'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {TextInput} from '@/kit/text'
import {t} from '@/services/intl'
import {nameOf} from '../name-of'
import {SendButton} from './send-button'
import {styles} from './style'
import type {useDraft} from './use-draft'

export function CommentSheet({draft}: {draft: ReturnType<typeof useDraft>}) {
  const {text, answered, isOpen, isSending, canSend, close, write, send} = draft
  const placeholder = answered
    ? t('article.articleComment.replyPlaceholder', {name: nameOf(answered.commentator)})
    : t('article.articleComment.inputPlaceholder')
  return (
    <BottomSheet visible={isOpen} onClose={close} closable={false} useScrollView={false} style={styles.sheet}>
      <View style={styles.row}>
        <TextInput
          autoFocus
          placeholder={placeholder}
          value={text}
          onChangeText={write}
          returnKeyType="send"
          submitBehavior="submit"
          onSubmitEditing={() => void send()}
          style={styles.input}
        />
        <SendButton isSending={isSending} onPress={canSend ? send : undefined} />
      </View>
    </BottomSheet>
  )
}
