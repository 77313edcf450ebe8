import {Header} from '@/components/common/header'
import {NoData} from '@/components/common/no-data'
import {t} from '@/services/intl'
import {openHome} from '@/services/navigation'

interface Props {
  text?: string
  /** Given if only the request has failed, so the item may exist. */
  onRetry?: (() => void) | undefined
}

export const ItemNotFound = ({text = t('trade.itemDetail.notFindProduct'), onRetry}: Props) => (
  <>
    <Header />
    <NoData
      kind="products"
      text={text}
      actions={[
        {text: t('trade.payResult.backToHome'), onPress: openHome},
        onRetry && {text: t('common.loadFailed.retry'), onPress: onRetry},
      ]}
    />
  </>
)
