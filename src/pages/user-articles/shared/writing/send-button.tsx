import {Button} from '@/kit/button'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  /** Without it there is nothing to send. */
  onPress?: (() => void) | undefined
  isSending: boolean
}

export const SendButton = ({onPress, isSending}: Props) => (
  <Button type="primary" capsule loading={isSending} disabled={!onPress} style={styles.send} onPress={onPress}>
    {t('article.articleComment.send')}
  </Button>
)
