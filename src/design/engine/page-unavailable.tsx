import {NoData} from '@/components/common/no-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

interface Props {
  /** Set this if the page's request has failed, so that the page may exist after all. */
  onRetry?: () => void
}

export const PageUnavailable = ({onRetry}: Props) => (
  <NoData
    kind="broken"
    text={t('common.busy.content')}
    actions={[
      {text: t('common.busy.browse'), onPress: () => NavigationService.navigate('Home')},
      onRetry && {text: t('common.loadFailed.retry'), onPress: onRetry},
    ]}
  />
)
