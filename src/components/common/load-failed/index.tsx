import type {StyleProp, ViewStyle} from 'react-native'
import {Empty} from '@/components/common/empty-block'
import {Icon} from '@/components/common/icon'
import {Button} from '@/kit/button'
import {useIntl} from '@/services/intl'
import {styles} from './style'

interface Props {
  onRetry: () => void
  style?: StyleProp<ViewStyle>
}

/** In place of what did not load. Why has been said already: the request showed its message. */
export function LoadFailed({onRetry, style}: Props) {
  const {formatMessage} = useIntl()
  return (
    <Empty
      style={style}
      imgOpt={{imgEle: <Icon type="warning" size={60} style={styles.icon} />}}
      emptyLabel={formatMessage({id: 'common.loadFailed.text', defaultMessage: '加载失败'})}
      buttonText={
        <Button capsule style={styles.button} onPress={onRetry}>
          {formatMessage({id: 'common.loadFailed.retry', defaultMessage: '重试'})}
        </Button>
      }
    />
  )
}
