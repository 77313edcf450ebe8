import {postApiTradeReverseBuyDetailById} from '@/api/trade/after-sales'

/** Finds an after-sale that is still under way. Finished ones may be archived. */
export const findAfterSale = async (id: number) =>
  id ? (await postApiTradeReverseBuyDetailById({id, isArchived: false}))?.reverseTradeOrder : null
