import {useState} from 'react'
import {postApiGetSynchronizationInfo} from '@/api/basic/customer-service'
import {Answered} from '@/components/common/answered'
import {LoadFailed} from '@/components/common/load-failed'
import {PageContainer} from '@/components/common/page-container'
import {AppWebView} from '@/components/web/app-web-view'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useMembersOnly} from '@/hooks/use-members-only'
import {useRouteParams} from '@/hooks/use-route-params'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {getPayload} from './payload'

declare module '@/services/navigation/types' {
  interface RouteParams {
    CustomerService: {
      /** Of the order that the conversation is about, if any. */
      orderCode?: string | undefined
      /** What the service is told of it. Being a record, it can't come from a link. */
      order?: Record<string, unknown>
    }
  }
}

/** A space in the query would end the address. */
function encodeQuery(url: string) {
  const start = url.indexOf('?') + 1
  if (!start) return url
  return url.slice(0, start) + String(new URLSearchParams(url.slice(start))).replaceAll('+', '%20')
}

/** The smart customer service: a web page that knows who asks, and about what. */
export default function CustomerService() {
  useMembersOnly()
  const {orderCode, order} = useRouteParams<'CustomerService'>({order: 'object'})
  const {user, memberInfo} = useCommonData()
  const {location} = useCommonPosition()
  // As it was when the page opened: a new address would end the conversation.
  const [payload] = useState(() => getPayload(order && {orderCode, ...order}, user, memberInfo, location))
  const answer = useAnswer(user.id ? postApiGetSynchronizationInfo : null, payload, {once: true})

  return (
    <PageContainer title={t('customer.service.title')}>
      <Answered answer={answer} isEmpty={({url}) => !url} empty={<LoadFailed onRetry={answer.refetch} />}>
        {({url = ''}) => <AppWebView source={{uri: encodeQuery(url)}} showLoading />}
      </Answered>
    </PageContainer>
  )
}
