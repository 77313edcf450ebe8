import {PageContainer} from '@/components/common/page-container'
import {NoData} from '@/components/common/no-data'
import {useRouteParams} from '@/hooks/use-route-params'
import {Image} from '@/kit/image'
import {Loading} from '@/kit/loading'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {openHome} from '@/services/navigation'
import {PAY_RESULT, resultTexts, usePayResult} from '../shared/insurance/pay-result'
import type {PayResult} from '../shared/insurance/pay-result'
import {pictures} from '../shared/insurance/pictures'
import {readSchemeQuery} from '../shared/insurance/scheme-query'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    PlatformEBaoResult: {
      orderId?: number | string
      /** The partner's code. */
      type?: string
      /** A `PayResult`, or the code with which the insurer has refused. */
      payStatus?: string
      errMsg?: string
      /** From a partner's link: only `orderId` and `type`. */
      schemeQuery?: string
    }
  }
}

/** The only partner whose payments the insurer tells of. */
const ASKED_PARTNER = 'SZWJCF'

const {SUCCESS, FAILED, PAYING} = PAY_RESULT
const said: Record<string, PayResult | undefined> = {[SUCCESS]: SUCCESS, [PAYING]: PAYING}

function useGiven() {
  const {schemeQuery, payStatus = '', ...given} = useRouteParams<'PlatformEBaoResult'>()
  if (schemeQuery === undefined) return {...given, result: said[payStatus] ?? FAILED}
  const {orderId, type} = readSchemeQuery(schemeQuery)
  return {orderId, type, errMsg: '', result: orderId && type === ASKED_PARTNER ? PAYING : FAILED}
}

/** How the payment of a partner's order has ended. */
export default function PartnerResult() {
  const {orderId, type, errMsg, ...given} = useGiven()
  const result = usePayResult({orderId, platform: type}, given.result)
  const picture = result === FAILED ? pictures.error : pictures.success
  return (
    <PageContainer title={t('trade.payResult.trackTitle')}>
      <NoData
        picture={result === PAYING ? <Loading /> : <Image source={picture} style={styles.picture} />}
        text={<Text style={styles.result}>{t(resultTexts[result])}</Text>}
        hint={errMsg || t('trade.insurance.seeOrder')}
        actions={[{text: t('common.modal.backBtn'), onPress: openHome}]}
      />
    </PageContainer>
  )
}
