/*
 * Samples of a saved item: an ordinary one, one with long texts and one taken off sale.
 */
import {long, usual} from '@/components/product/card-parts/demo-items'
import type {Demos} from '@/kit/demo'
import {SavedItem} from '.'

const ids = {shopItemId: 10101}

export default {
  一般: () => <SavedItem item={{...usual, ...ids}} />,
  很长: () => <SavedItem item={{...long, ...ids}} />,
  失效: () => <SavedItem item={{...usual, ...ids, isItemDelete: true}} />,
} satisfies Demos
