import type {ManagedStore} from '@/api/order-management/orders'
import {refresh, useCommonData} from '@/services/common-data'

declare module '@/services/common-data/types' {
  interface CommonData {
    /** What staff have chosen at the desk. It is kept until they leave the desk by its back arrow. */
    omsCommonData?: {
      selectStore?: ManagedStore
      /** The text that they have searched for. */
      queryParams?: string
    } | null
  }
}

export const useDeskChoice = () => useCommonData().omsCommonData ?? {}

export const chooseStore = (selectStore: ManagedStore) => refresh('omsCommonData', (now) => ({...now, selectStore}))
export const searchAtDesk = (queryParams: string) => refresh('omsCommonData', (now) => ({...now, queryParams}))
export const leaveDesk = () => refresh('omsCommonData', {})
