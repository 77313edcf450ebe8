import {useEffect, useMemo} from 'react'
import {getApiDistributeWithdrawAddressList} from '@/api/distribute/withdraw'
import type {PayoutMethod} from '@/api/distribute/withdraw'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {NavigationService, useIsScreenShownDeferred} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
import {readJson, toText} from '@/utils/json'
import {decodeURIObj} from '@/utils/url'

const choose = () => NavigationService.navigate('DistributionWithdrawTypeList')

/** Sends those on who haven't said where their money goes. */
const setUp = () =>
  showConfirmDialog(t('distribution.withdraw.noSetting.tips'), null, choose, {
    okText: t('distribution.withdraw.noSetting.submit'),
  })

function nameOf({receiverInfo}: Partial<PayoutMethod>) {
  if (!receiverInfo) return undefined
  const bank = toText(receiverInfo.bankName)
  return bank ? t('distribution.withdraw.toBank', {bank}) : t('distribution.withdraw.salary')
}

/** Where the money goes: what was chosen on the page of the methods, for as long as it is one of them. */
export function usePayoutMethod() {
  const {payMethod} = useRouteParams<'DistributionWithdraw'>()
  const chosen = useMemo(() => decodeURIObj(readJson<Partial<PayoutMethod>>(payMethod, {})), [payMethod])
  const {data: methods, isLoading, isError} = useAnswer(getApiDistributeWithdrawAddressList)

  const hasNone = methods === null || methods?.length === 0
  useEffect(() => (hasNone ? setUp() : undefined), [hasNone])

  // One that was made a moment ago is missing until the list has come anew.
  const isFresh = useIsScreenShownDeferred() && methods !== undefined && !isLoading && !isError
  const method = !isFresh || methods?.some(({id}) => id === chosen.id) ? chosen : undefined
  return {method, name: method && nameOf(method), choose, setUp}
}
