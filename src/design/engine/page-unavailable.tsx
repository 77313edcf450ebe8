import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

interface Props {
  /** Set this if the page's request has failed, so that the page may exist after all. */
  onRetry?: () => void
  error?: unknown
}

export function PageUnavailable({onRetry, error}: Props) {
  const face = {
    kind: 'broken',
    text: t('common.busy.content'),
    actions: [{text: t('common.busy.browse'), onPress: () => NavigationService.navigate('Home')}],
  } as const
  return onRetry ? <LoadFailed {...face} error={error} onRetry={onRetry} /> : <NoData {...face} />
}
