import {useMemo} from 'react'
import {postApiGetSynchronizationInfo} from '@/api/basic/customer-service'
import {Answered} from '@/components/common/answered'
import {LoadFailed} from '@/components/common/load-failed'
import {PageContainer} from '@/components/common/page-container'
import {AppWebView} from '@/components/web/app-web-view'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useRouteParams} from '@/hooks/use-route-params'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {getPayload} from './payload'

declare module '@/services/navigation/types' {
  interface RouteParams {
    CustomerService: {
      orderCode?: string | undefined
      /** The order's data for the customer service. A link can't carry this object. */
      order?: Record<string, unknown>
    }
  }
}

/** A web view would end the address at a space in the query. */
function encodeQuery(url: string) {
  const start = url.indexOf('?') + 1
  if (!start) return url
  return url.slice(0, start) + String(new URLSearchParams(url.slice(start))).replaceAll('+', '%20')
}

/** The smart customer service, a web page that is told who asks and about which order. */
export default function CustomerService() {
  const {orderCode, order} = useRouteParams<'CustomerService'>({order: 'object'})
  const {user, memberInfo} = useCommonData()
  const {location} = useCommonPosition()
  // Only another user changes these data, because a new address would end the conversation.
  const payload = useMemo(() => getPayload(order && {orderCode, ...order}, user, memberInfo, location), [user.id])
  const answer = useAnswer(user.id ? postApiGetSynchronizationInfo : null, payload, {once: true})

  return (
    <PageContainer title={t('customer.service.title')}>
      <Answered answer={answer} isEmpty={({url}) => !url} empty={<LoadFailed onRetry={answer.refetch} />}>
        {({url = ''}) => <AppWebView isPartner source={{uri: encodeQuery(url)}} showLoading />}
      </Answered>
    </PageContainer>
  )
}
