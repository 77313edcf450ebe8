import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {useCurrentRoute} from '@/hooks/use-current-route'
import {t} from '@/services/intl'
import {openGoods} from '@/services/shopping-mode'

interface Props {
  /** Set this if the page's request has failed, so that the page may exist after all. */
  onRetry?: () => void
  error?: unknown
}

/** `openGoods` leads to these pages, so they don't offer it. */
const GOODS_PAGES = ['Home', 'InternalPurchase']

export function PageUnavailable({onRetry, error}: Props) {
  const {routeName = ''} = useCurrentRoute()
  const actions = [!GOODS_PAGES.includes(routeName) && {text: t('common.busy.browse'), onPress: openGoods}]
  if (onRetry) return <LoadFailed actions={actions} error={error} onRetry={onRetry} />
  return <NoData kind="broken" text={t('common.busy.content')} actions={actions} />
}
