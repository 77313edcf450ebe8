import {useRef} from 'react'
import {checkCards} from '@/api/member/card'
import {postApiUserWebCheckBySmsCode} from '@/api/user/login'
import type {CheckedProof} from '@/components/account/phone-proof'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useMerchantLookup} from '@/hooks/use-merchant-lookup'
import {useStillShown} from '@/hooks/use-still-shown'
import {Toast} from '@/kit/toast'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {areaQueryOf} from '@/services/position'
import {beginCustomerOrder, endCustomerOrder} from '@/services/shopping-mode'

/**
 * Signs a customer in, for whom everything is asked from then on. Answers whether they have a card of the merchant, and
 * nothing if nobody has been signed in.
 */
export function useSignIn() {
  useMerchantLookup() // a link may have opened this page before any that asks
  const {merchantId = ''} = useCommonData().merchantInfo
  const {location} = useCommonPosition()
  const isStillShown = useStillShown()

  // A code counts once: whoever tries again after the question for the card has failed needs no other.
  const last = useRef<{code: string; customerId: number}>(undefined)

  return async ({token: _, ...proof}: CheckedProof) => {
    const code = `${proof.prefix} ${proof.mobile} ${proof.smsCode}`
    const isKnown = last.current?.code === code
    const customerId = isKnown ? last.current!.customerId : await postApiUserWebCheckBySmsCode({...proof, isApp: true})
    if (!customerId) {
      // Else all that follows would be asked, and opened, for the staff's own account.
      await endCustomerOrder()
      Toast.fail(t('employee.customer.noAnswer'))
      return undefined
    }
    last.current = {code, customerId}
    if (!(await isStillShown())) return undefined
    await beginCustomerOrder(customerId, proof.mobile)
    return !!(await checkCards({merchantId, ...areaQueryOf(location)}))?.hasCardInfo
  }
}
