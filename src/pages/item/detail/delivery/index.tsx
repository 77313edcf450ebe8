import type {OpenSkuSheet} from '../data/context'

/** What is chosen, where it goes, and on which conditions. */
export const DeliveryBars = (_: {openSkuSheet: OpenSkuSheet}) => null
