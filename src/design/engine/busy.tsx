import {NoData} from '@/components/common/no-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

interface Props {
  /** For a page that may exist after all: its request has failed. */
  onRetry?: () => void
}

/** In place of a page that can't be shown. */
export const Busy = ({onRetry}: Props) => (
  <NoData
    kind="broken"
    text={t('common.busy.content')}
    actions={[
      {text: t('common.busy.browse'), onPress: () => NavigationService.navigate('Home')},
      onRetry && {text: t('common.loadFailed.retry'), onPress: onRetry},
    ]}
  />
)
