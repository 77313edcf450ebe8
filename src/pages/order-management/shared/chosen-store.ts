import type {ManagedStore} from '@/api/order-management/orders'
import {refresh, useCommonData} from '@/services/common-data'

declare module '@/services/common-data/types' {
  interface CommonData {
    /**
     * The store and the search that staff have chosen at the desk. They are kept until the staff leave the desk by its
     * back arrow.
     */
    omsCommonData?: {
      selectStore?: ManagedStore
      queryParams?: string
    } | null
  }
}

export const useDeskChoice = () => useCommonData().omsCommonData ?? {}

export const chooseStore = (selectStore: ManagedStore) => refresh('omsCommonData', (now) => ({...now, selectStore}))
export const searchAtDesk = (queryParams: string) => refresh('omsCommonData', (now) => ({...now, queryParams}))
export const leaveDesk = () => refresh('omsCommonData', {})
