import {memo} from 'react'
import {View} from 'react-native'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {useIntl} from '@/services/intl'
import {styles} from './style'

interface Props {
  loading?: boolean
  /** Whether there are rows that a new answer would replace. */
  showLoading?: boolean
}

/** Lies above a list, where only a pull shows it. */
export const ListHeader = memo(function ListHeader({loading, showLoading}: Props) {
  const {formatMessage} = useIntl()
  return (
    <View style={styles.header}>
      <View style={styles.hint} aria-hidden>
        {loading && showLoading ? (
          <Text style={styles.text}>{formatMessage({id: 'common.list.loading', defaultMessage: '正在加载...'})}</Text>
        ) : (
          <>
            <KitIcon name="play-down" size="xs" color={styles.text.color as string} />
            <Text style={styles.text}>下拉刷新</Text>
          </>
        )}
      </View>
    </View>
  )
})
