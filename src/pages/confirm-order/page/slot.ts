import type {CheckoutCommonData} from '@/services/checkout'
import {getCommonData, refresh, useCommonData} from '@/services/common-data'

/** The buyer's choices in the checkout. */
export const useSlot = (): CheckoutCommonData => useCommonData().preOrderCommonData ?? {}

/** The same as `useSlot`, for functions outside of components. */
export const getSlot = (): CheckoutCommonData => getCommonData().preOrderCommonData ?? {}

export const writeSlot = (changes: Partial<CheckoutCommonData>) =>
  refresh('preOrderCommonData', (now) => ({...now, ...changes}))
