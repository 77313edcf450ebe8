import {NoData} from '@/components/common/no-data'
import type {NoDataProps} from '@/components/common/no-data'
import {t} from '@/services/intl'
import {loadAgain} from '@/services/login'

interface Props extends Pick<NoDataProps, 'size' | 'style'> {
  onRetry: () => void
}

/**
 * Takes the place of content that failed to load. The request has already shown the reason. A retry is marked as a press,
 * so it may lead a guest to the login.
 */
export const LoadFailed = ({onRetry, ...props}: Props) => (
  <NoData
    kind="failed"
    actions={[{text: t('common.loadFailed.retry'), onPress: () => loadAgain(onRetry)}]}
    {...props}
  />
)
