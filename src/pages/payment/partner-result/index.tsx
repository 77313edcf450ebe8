/*
 * Shows how the payment of a partner's order has ended, with one picture, one text and a hint.
 * `useOrderParams` brings the app's own parameters and a partner's link into one shape,
 * `usePayResult` turns that into a result, and the result picks picture and text.
 */
import {PageContainer} from '@/components/common/page-container'
import {NoData} from '@/components/common/no-data'
import {useRouteParams} from '@/hooks/use-route-params'
import {Image} from '@/kit/image'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {openHome} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'
import {readSchemeQuery} from '@/services/links'
import {PAY_RESULT, resultTexts, usePayResult} from '../shared/insurance/pay-result'
import type {ReportedResult} from '../shared/insurance/pay-result'
import {pictures} from '../shared/insurance/pictures'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    PlatformEBaoResult: {
      orderId?: number | string
      /** The partner's code. */
      type?: string
      told?: ReportedResult
      /** The query of a partner's link. Only `orderId` and `type` are read. */
      schemeQuery?: string
    }
  }
}

/** The insurer is asked only for links of this partner. */
const ASKED_PARTNER = 'SZWJCF'

/**
 * The keys are the values that `usePayResult` returns, so a new result needs a picture here.
 */
const icons = {
  [PAY_RESULT.SUCCESS]: pictures.success,
  [PAY_RESULT.FAILED]: pictures.error,
  // No spinner, because an unknown order is asked for without end.
  [PAY_RESULT.PAYING]: pictures.info,
}

function useOrderParams(): RouteParams['PlatformEBaoResult'] {
  // `told` is declared an object, so a string under that name, as a link brings it, doesn't count
  // as a result.
  const {schemeQuery, ...params} = useRouteParams<'PlatformEBaoResult'>({told: 'object'})
  if (schemeQuery === undefined) return params
  const {orderId, type} = readSchemeQuery(schemeQuery)
  // A link with `type=MT` yields no order at all: the page shows a failure and sends no request.
  return type === ASKED_PARTNER ? {orderId, type} : {}
}

export default function PartnerResult() {
  const {orderId, type, told} = useOrderParams()
  const result = usePayResult({orderId, platform: type}, told?.payResult)
  return (
    <PageContainer title={t('trade.payResult.trackTitle')}>
      <NoData
        picture={<Image source={icons[result]} style={styles.picture} />}
        text={<Text style={styles.result}>{t(resultTexts[result])}</Text>}
        hint={told?.errMsg || t('trade.insurance.seeOrder')}
        actions={[{text: t('common.modal.backBtn'), onPress: openHome}]}
      />
    </PageContainer>
  )
}
