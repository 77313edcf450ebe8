import type {Pharmacist} from '@/api/item/shop'
import {useLeaveEmptyPage} from '@/hooks/use-leave-empty-page'
import {useRouteParams} from '@/hooks/use-route-params'
import {NavigationService} from '@/services/navigation'

interface Params {
  shopId: number
  /** As the store's record has them. */
  person?: Pharmacist & {
    /** The store's customer service, in place of a pharmacist. */
    isService?: boolean
  }
}

declare module '@/services/navigation/types' {
  interface RouteParams {
    ContactPharmacist: Params
    DoctorQualification: Params
  }
}

/** Who answers questions in a store. An address doesn't tell: it leads to the store's people. */
export function useStorePerson() {
  const params = useRouteParams<'ContactPharmacist' | 'DoctorQualification'>({shopId: 'number', person: 'object'})
  const {shopId = 0, person} = params
  useLeaveEmptyPage(!person, () => NavigationService.replace('ShopHome', {shopId, currentIndex: 1}))
  return {shopId, person}
}
