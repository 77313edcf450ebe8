/*
 * The button that sends a comment, shared by the bar and the sheet.
 */
import {Button} from '@/kit/button'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  /**
   * Without it the button is disabled.
   */
  onPress?: (() => void) | undefined
  isSending: boolean
}

export const SendButton = ({onPress, isSending}: Props) => (
  <Button type="primary" capsule loading={isSending} disabled={!onPress} style={styles.send} onPress={onPress}>
    {t('article.articleComment.send')}
  </Button>
)
