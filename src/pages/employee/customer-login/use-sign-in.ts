import {useRef} from 'react'
import {checkCards} from '@/api/member/card'
import {postApiUserWebCheckBySmsCode} from '@/api/user/login'
import type {CheckedProof} from '@/components/account/phone-proof'
import {codeOf, useOneTimeCode} from '@/components/account/use-one-time-code'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useMerchantLookup} from '@/hooks/use-merchant-lookup'
import {useStillShown} from '@/hooks/use-still-shown'
import {Toast} from '@/kit/toast'
import {areaQueryOf} from '@/services/area-merchant'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {beginCustomerOrder, endCustomerOrder} from '@/services/shopping-mode'

/**
 * Signs a customer in. All later requests are made for this customer. The result tells whether they have a member card
 * of the merchant, and is undefined if nobody was signed in.
 */
export function useSignIn() {
  useMerchantLookup()
  const {merchantId = ''} = useCommonData().merchantInfo
  const {location} = useCommonPosition()
  const isStillShown = useStillShown()

  const check = useOneTimeCode(({token: _, ...proof}) => postApiUserWebCheckBySmsCode({...proof, isApp: true}))
  // Each code is valid only once. If the question for the member card fails, the next try needs no new code.
  const last = useRef<{code: string; customerId: number}>(undefined)

  return async (proof: CheckedProof) => {
    const code = codeOf(proof)
    const customerId = last.current?.code === code ? last.current.customerId : await check(proof)
    if (!customerId) {
      // Without this, the following pages would order for the employee's own account.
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
