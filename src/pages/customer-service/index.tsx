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
    /** All of it but `logisticInfo` can travel in a link. What is called a list is its JSON text. */
    CustomerService: {
      /** What the conversation is about, if anything. */
      type?: 'ORDER' | 'ITEM'

      orderCode?: string
      /** Lists. */
      itemCodes?: string
      itemNames?: string
      payProductCode?: string
      activityList?: string
      needPayAmt?: number | string
      shippingAmt?: number | string
      paidAmt?: number | string
      /** Milliseconds. */
      createTime?: number | string
      payTime?: number | string
      note?: string
      skuTotalCount?: number | string
      logisticInfo?: {serviceName: string; serviceCode: string}

      itemCode?: string
      itemName?: string
      shopCode?: string
      shopName?: string
      mainImage?: string
      price?: string
      stock?: number | string
      productLink?: string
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
  const params = useRouteParams<'CustomerService'>({logisticInfo: 'object'})
  const {user, memberInfo} = useCommonData()
  const {location} = useCommonPosition()
  // As it was when the page opened: a new address would end the conversation.
  const [payload] = useState(() => getPayload(params, user, memberInfo, location))
  const answer = useAnswer(user.id ? postApiGetSynchronizationInfo : null, payload, {once: true})

  return (
    <PageContainer title={t('customer.service.title')}>
      <Answered answer={answer} isEmpty={({url}) => !url} empty={<LoadFailed onRetry={answer.refetch} />}>
        {({url = ''}) => <AppWebView source={{uri: encodeQuery(url)}} showLoading />}
      </Answered>
    </PageContainer>
  )
}
