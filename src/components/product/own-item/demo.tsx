/*
 * Sample cards of a usual, a long and a deleted product, each with the `shopItemId` that a press
 * opens.
 */
import {long, usual} from '@/components/product/card-parts/demo-items'
import type {Demos} from '@/kit/demo'
import {OwnItem} from '.'

const ids = {shopItemId: 10101}

export default {
  一般: () => <OwnItem item={{...usual, ...ids}} />,
  很长: () => <OwnItem item={{...long, ...ids}} />,
  失效: () => <OwnItem item={{...usual, ...ids, isItemDelete: true}} />,
} satisfies Demos
