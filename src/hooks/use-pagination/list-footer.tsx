/*
 * Draws the last line of a paged list, which is either a button that repeats a failed request or a
 * plain text on how the list stands.
 */
import {memo} from 'react'
import {Pressable, View} from 'react-native'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {loadAgain} from '@/services/login'
import {styles} from './style'

interface Props {
  loading?: boolean
  hasMore?: boolean
  endText?: MessageId | undefined
  onRetry?: (() => void) | undefined
}

export const ListFooter = memo(function ListFooter({loading, hasMore, endText = 'common.list.noMore', onRetry}: Props) {
  // A retry under way takes the button away, so a second press can't start another.
  if (onRetry && !loading) {
    return (
      <Pressable
        role="button"
        style={({pressed}) => [styles.footer, pressed && styles.pressed]}
        onPress={() => loadAgain(onRetry)}
      >
        <Text style={styles.text} numberOfLines={1}>
          {t('common.loadFailed.text')} <Text style={styles.retry}>{t('common.loadFailed.retry')}</Text>
        </Text>
      </Pressable>
    )
  }
  // Loading is tested first, because `hasMore` can still be true while the next page is on its
  // way.
  const text = () => {
    if (loading) return t('common.list.loading')
    if (hasMore) return t('common.list.scrollForMore')
    return t(endText)
  }
  return (
    <View style={styles.footer}>
      <Text style={styles.text}>{text()}</Text>
    </View>
  )
})
