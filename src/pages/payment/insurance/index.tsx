/*
 * Connects the insured payment to the screen: the hook does the work, and its state appears as a
 * loading toast, a retry or the bill. The hook needs a host and hooks can't be called
 * conditionally, so it sits in an inner component that is rendered only where a host exists.
 */
import {LoadFailed} from '@/components/common/load-failed'
import {PageContainer} from '@/components/common/page-container'
import {useRouteParams} from '@/hooks/use-route-params'
import {Loading} from '@/kit/loading'
import {miniProgramHost} from '@/platform/mini-program-host'
import type {MiniProgramHost} from '@/platform/mini-program-host'
import {t} from '@/services/intl'
import {OnlyInMiniProgram} from '../shared/insurance/only-in-mini-program'
import {Bill} from './bill'
import type {InsuredPayment} from './settlement'
import {useInsurancePayment} from './use-insurance-payment'

declare module '@/services/navigation/types' {
  interface RouteParams {
    EBaoDetail: InsuredPayment
  }
}

/** Pays an order by medical insurance. This works only where the app runs as a mini program in WeChat. */
export default function InsurancePayment() {
  return (
    <PageContainer title={t('trade.pay.checkoutCounter')}>
      {miniProgramHost ? <Payment host={miniProgramHost} /> : <OnlyInMiniProgram />}
    </PageContainer>
  )
}

function Payment({host}: {host: MiniProgramHost}) {
  // `reset` counts only as an object, so a permission written into a link as text is dropped. What
  // isn't picked out here goes to `Bill` as it is.
  const {hasFailed, isBusy, begin, ...payment} = useInsurancePayment(
    host,
    useRouteParams<'EBaoDetail'>({reset: 'object'}),
  )
  return (
    <>
      <Loading toast visible={isBusy} />
      {hasFailed ? <LoadFailed onRetry={begin} /> : <Bill {...payment} isBusy={isBusy} />}
    </>
  )
}
