import {NoData} from '@/components/common/no-data'
import type {NoDataProps} from '@/components/common/no-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

interface Props extends Pick<NoDataProps, 'size'> {
  /** For a page that may exist after all: its request has failed. */
  onRetry?: () => void
}

/** In place of a page that can't be shown. */
export const Busy = ({onRetry, size}: Props) => (
  <NoData
    kind="broken"
    size={size}
    text={t('common.busy.content')}
    actions={[
      onRetry && {text: t('common.loadFailed.retry'), onPress: onRetry},
      {text: t('common.busy.browse'), onPress: () => NavigationService.navigate('Home')},
    ]}
  />
)
