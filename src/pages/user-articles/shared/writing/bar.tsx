import {Avatar} from '@/components/common/avatar'
import {BottomBar} from '@/components/common/bottom-bar'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {SendButton} from './send-button'
import {styles} from './style'
import type {Answered, useDraft} from './use-draft'
import {Whom, whomOf} from './whom'

interface Props {
  draft: ReturnType<typeof useDraft>
  /** The comment that a new text answers. Without it, a new text is a comment on the article. */
  replyTo?: Answered
}

/** Looks like a text field, and opens the sheet in which the user writes. A begun text goes on as it was begun. */
export function CommentBar({draft, replyTo}: Props) {
  const {text, answered = replyTo, isSending, canSend, open, send} = draft
  return (
    <BottomBar>
      <Avatar size={24} resizeMode="cover" src={useCommonData().user.avatar} />
      <Touchable style={styles.box} onPress={() => open(answered)}>
        <Whom draft={draft} />
        <Text numberOfLines={1} style={text ? styles.text : styles.placeholder}>
          {text || whomOf(answered) || t('article.articleComment.placeholder')}
        </Text>
      </Touchable>
      <SendButton isSending={isSending} onPress={canSend ? send : undefined} />
    </BottomBar>
  )
}
