import {View} from 'react-native'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {Text, TextInput} from '@/kit/text'
import {t} from '@/services/intl'
import {nameOf} from '../name-of'
import {SendButton} from './send-button'
import {styles} from './style'
import type {useDraft} from './use-draft'

export function CommentSheet({draft}: {draft: ReturnType<typeof useDraft>}) {
  const {text, answered, isOpen, isSending, canSend, close, write, send} = draft
  const whom = answered && t('article.articleComment.replyPlaceholder', {name: nameOf(answered.commentator)})
  return (
    <BottomSheet visible={isOpen} onClose={close} closable={false} useScrollView={false} style={styles.sheet}>
      <View style={styles.row}>
        <View style={styles.field}>
          {/* The text may have been begun for another comment, and it hides the placeholder. */}
          {!!text && !!whom && (
            <Text numberOfLines={1} style={styles.whom}>
              {whom}
            </Text>
          )}
          <TextInput
            autoFocus
            placeholder={whom ?? t('article.articleComment.inputPlaceholder')}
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
