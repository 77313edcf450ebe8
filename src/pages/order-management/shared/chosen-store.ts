import type {ManagedStore} from '@/api/order-management/orders'
import {refresh, useCommonData} from '@/services/common-data'

declare module '@/services/common-data/types' {
  interface CommonData {
    /** What staff have chosen at the desk. It outlives the desk, unless they leave that by its back arrow. */
    omsCommonData?: {
      selectStore?: ManagedStore
      /** What they have searched for. */
      queryParams?: string
    } | null
  }
}

export const useDeskChoice = () => useCommonData().omsCommonData ?? {}

export const chooseStore = (selectStore: ManagedStore) => refresh('omsCommonData', (now) => ({...now, selectStore}))
export const searchAtDesk = (queryParams: string) => refresh('omsCommonData', (now) => ({...now, queryParams}))
export const leaveDesk = () => refresh('omsCommonData', {})
