import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {useCurrentRoute} from '@/hooks/use-current-route'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

interface Props {
  /** Set this if the page's request has failed, so that the page may exist after all. */
  onRetry?: () => void
  error?: unknown
}

export function PageUnavailable({onRetry, error}: Props) {
  const isHome = useCurrentRoute().routeName === 'Home'
  const actions = [!isHome && {text: t('common.busy.browse'), onPress: () => NavigationService.navigate('Home')}]
  if (onRetry) return <LoadFailed actions={actions} error={error} onRetry={onRetry} />
  return <NoData kind="broken" text={t('common.busy.content')} actions={actions} />
}
