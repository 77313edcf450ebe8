import {useEffect} from 'react'
import {getApiDistributeWithdrawAddressList} from '@/api/distribute/withdraw'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {NavigationService, useIsScreenShownDeferred} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'

const choose = () => NavigationService.navigate('DistributionWithdrawTypeList')

const setUp = () =>
  showConfirmDialog(t('distribution.withdraw.noSetting.tips'), null, choose, {
    okText: t('distribution.withdraw.noSetting.submit'),
  })

/**
 * The chosen payout method, as long as it still exists. Distributors without one have to enter their identity number,
 * so they are asked only once something can be paid out.
 */
export function usePayoutMethod(canBePaid: boolean) {
  const {payMethod: chosen} = useRouteParams<'DistributionWithdraw'>({payMethod: 'object'})
  const {data: methods, isLoading, isError} = useAnswer(getApiDistributeWithdrawAddressList)

  const mustSetUp = canBePaid && (methods === null || methods?.length === 0)
  useEffect(() => (mustSetUp ? setUp() : undefined), [mustSetUp])

  // A method that was added a moment ago is missing until the list has been loaded again.
  const isFresh = useIsScreenShownDeferred() && methods !== undefined && !isLoading && !isError
  const method = methods?.find(({id}) => id === chosen?.id) ?? (isFresh ? undefined : chosen)
  const {holderName: holder, bankName} = method?.receiverInfo ?? {}
  const bank = bankName ?? undefined
  const salary = method?.receiverInfo ? t('distribution.withdraw.salary') : undefined
  return {id: method?.id, bank, holder, name: bank ? t('distribution.withdraw.toBank', {bank}) : salary, choose, setUp}
}
