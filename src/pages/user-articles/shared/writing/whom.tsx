/*
 * Words the hint about who is being answered.
 */
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {writerNameOf} from '../writer-name'
import {styles} from './style'
import type {Answered, useDraft} from './use-draft'

/**
 * The result is falsy if there is no name, so callers can fall back to a general placeholder with
 * ||.
 */
export function whomOf(answered?: Answered) {
  const name = writerNameOf(answered?.commentator)
  return name && t('article.articleComment.replyPlaceholder', {name})
}

/** Says whom a begun text answers, because the text hides the placeholder. */
export function Whom({draft: {text, answered}}: {draft: ReturnType<typeof useDraft>}) {
  const whom = whomOf(answered)
  // While the text is empty, the placeholder already names the person.
  if (!text || !whom) return null
  return (
    <Text numberOfLines={1} style={styles.whom}>
      {whom}
    </Text>
  )
}
