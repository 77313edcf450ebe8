import {memo} from 'react'
import {Pressable, View} from 'react-native'
import {Text} from '@/kit/text'
import {useIntl} from '@/services/intl'
import {styles} from './style'

interface Props {
  loading?: boolean
  hasMore?: boolean
  /** The last page did not come: this asks for it again. */
  onRetry?: (() => void) | undefined
}

/** Below a paged list: whether more is on its way. */
export const ListFooter = memo(function ListFooter({loading, hasMore, onRetry}: Props) {
  const {formatMessage} = useIntl()
  if (onRetry && !loading) {
    return (
      <Pressable role="button" style={({pressed}) => [styles.footer, pressed && styles.pressed]} onPress={onRetry}>
        <Text style={styles.text} numberOfLines={1}>
          {formatMessage({id: 'common.loadFailed.text', defaultMessage: '加载失败'})}{' '}
          <Text style={styles.retry}>{formatMessage({id: 'common.loadFailed.retry', defaultMessage: '重试'})}</Text>
        </Text>
      </Pressable>
    )
  }
  const text = () => {
    if (loading) return formatMessage({id: 'common.list.loading', defaultMessage: '正在加载...'})
    if (hasMore) return formatMessage({id: 'common.list.scrollForMore', defaultMessage: '上拉加载更多'})
    return formatMessage({id: 'common.list.noMore', defaultMessage: '没有更多啦！'})
  }
  return (
    <View style={styles.footer}>
      <Text style={styles.text}>{text()}</Text>
    </View>
  )
})
