import type {Pharmacist} from '@/api/item/shop'
import {useLeaveEmptyPage} from '@/hooks/use-leave-empty-page'
import {useRouteParams} from '@/hooks/use-route-params'
import {NavigationService} from '@/services/navigation'

interface Params {
  shopId: number
  person?: Pharmacist & {
    isService?: boolean
  }
}

declare module '@/services/navigation/types' {
  interface RouteParams {
    ContactPharmacist: Params
    DoctorQualification: Params
  }
}

/**
 * The person whom the page shows. An address can't contain them, so after a reload the store's list of people opens
 * instead.
 */
export function useStorePerson() {
  const params = useRouteParams<'ContactPharmacist' | 'DoctorQualification'>({shopId: 'number', person: 'object'})
  const {shopId = 0, person} = params
  useLeaveEmptyPage(!person, () => NavigationService.replace('ShopHome', {shopId, currentIndex: 1}))
  return {shopId, person}
}
