/*
 * Lets a buyer who refused the insurance permission grant it after all, and takes it back to the
 * payment page. The order leads to a permission page, which the host opens; the code from there is
 * exchanged for a permission number, which travels to `EBaoDetail` in `reset`. An answer without a
 * usable value ends the attempt with a message, and the page stays open for another one. Without a
 * mini program host, only a hint is shown.
 */
import {View} from 'react-native'
import {postWechatMedicalAuthUrl, postWechatQueryAuthResult} from '@/api/trade/medical-insurance'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {useLeaveEmptyPage} from '@/hooks/use-leave-empty-page'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendOnce} from '@/hooks/use-send-once'
import {Loading} from '@/kit/loading'
import {HeldView} from '@/kit/sending'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {miniProgramHost} from '@/platform/mini-program-host'
import type {MiniProgramHost} from '@/platform/mini-program-host'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {openOrders} from '@/services/shopping-mode'
import {askPermission, getOpenId} from '../shared/insurance/mini-programs'
import {OnlyInMiniProgram} from '../shared/insurance/only-in-mini-program'
import {orderOf, PARTNERS_WITH_RESULT} from '../shared/insurance/order'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    EBaoRefuse: {
      contractId?: number | string
      outCode?: string
      longitude?: string
      latitude?: string
      /** If a partner has sent the order, the partner's id of it. */
      orderId?: number | string
      /** A `PAY_CHANNEL_ENUM`, or the partner's code. */
      channel?: string
    }
  }
}

/** Shown when the buyer hasn't let the shop ask their medical insurance. Here they can try again. */
export default function InsuranceRefused() {
  return (
    <PageContainer title={t('trade.insurance.authorisation')}>
      {miniProgramHost ? <SecondTry host={miniProgramHost} /> : <OnlyInMiniProgram />}
    </PageContainer>
  )
}

function SecondTry({host}: {host: MiniProgramHost}) {
  // `orderId` is split off because the payment page knows it as `tradeOrderId`. The other
  // parameters go back to that page unchanged.
  const {orderId, ...payment} = useRouteParams<'EBaoRefuse'>()
  useLeaveEmptyPage(orderId === undefined, openOrders)
  const {channel = ''} = payment
  // For these partners the id is the partner's own, so it has to be sent together with the
  // channel. For other orders the id is enough.
  const order = PARTNERS_WITH_RESULT.includes(channel) ? orderOf({ordId: orderId, type: channel}) : {orderId}

  const [authorise, isBusy, isStillShown] = useSendOnce(async () => {
    const path = await postWechatMedicalAuthUrl(order)
    if (typeof path !== 'string') return Toast.info(t('trade.insurance.noAuthPage'))
    // The buyer may have left during the request. The insurer's page must not open over whatever
    // they look at now.
    if (!(await isStillShown())) return
    // A refusal and a failure to open the page both become `undefined`, so both end in the same
    // message instead of an error.
    const authCode = await askPermission(host, path, 'release').catch(() => undefined)
    if (authCode === undefined) return Toast.info(t('trade.insurance.unauthorised'))
    // The body is built first, so this request leaves only after `getOpenId` has answered.
    const payAuthNo = await postWechatQueryAuthResult({...order, authCode, openId: await getOpenId(host)})
    if (!payAuthNo || typeof payAuthNo !== 'string') return Toast.info(t('trade.insurance.noAuthResult'))
    Toast.info(t('trade.insurance.authorised'))
    // `replace` would swap out another page if the buyer had moved on. It also keeps this page
    // from lying behind the payment page.
    if (await isStillShown())
      NavigationService.replace('EBaoDetail', {...payment, tradeOrderId: orderId, reset: {payAuthNo}})
  })

  return (
    <HeldView style={styles.content}>
      <NoData
        picture={
          <View style={styles.badge}>
            <Text style={styles.sign}>!</Text>
          </View>
        }
        text={t('trade.insurance.tryAgain')}
        actions={[{text: t('trade.insurance.authoriseAgain'), onPress: authorise}]}
      />
      <Loading toast visible={isBusy} />
    </HeldView>
  )
}
