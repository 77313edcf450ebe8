import {NoData} from '@/components/common/no-data'
import type {NoDataProps} from '@/components/common/no-data'
import {t} from '@/services/intl'

interface Props extends Pick<NoDataProps, 'size' | 'style'> {
  onRetry: () => void
}

/** In place of what did not load. Why has been said already: the request showed its message. */
export const LoadFailed = ({onRetry, ...props}: Props) => (
  <NoData kind="failed" actions={[{text: t('common.loadFailed.retry'), onPress: onRetry}]} {...props} />
)
