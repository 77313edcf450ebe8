/*
 * Decides what an item's page shows: a skeleton, a failure with a retry, a notice that there is no
 * such item, or one of two layouts. The state is checked before the item, because the context
 * holds null until an item is found. All evaluations are drawn as a sibling after the layout, so
 * they cover it without unmounting it.
 */
import {memo, use} from 'react'
import {View} from 'react-native'
import {outOfReach} from '@/kit/out-of-reach'
import {createStyle} from '@/utils/style'
import {ItemFailed, ItemNotFound} from '../../shared/item-not-found'
import {AllEvaluations} from '../evaluations/all'
import {IsCoveredContext, ItemDetailContext} from '../data/context'
import type {ItemState} from '../data/item-loader'
import {useLeftOpening} from '../purchase/sku-sheet/use-sku-sheet'
import {GiftLayout} from './gift'
import {ItemLayout} from './item'
import {layoutOf} from './layout-of'
import {ItemSkeleton} from './skeleton'

const styles = createStyle({full: {flex: 1}})

interface Props {
  /** `useItemDetail` works only if this is "found". */
  state: 'found' | Extract<ItemState['item'], string>
  showsEvaluations: boolean
  error: unknown
  onRetry: () => void
}

export const ItemLayouts = memo(function ItemLayouts({state, showsEvaluations, error, onRetry}: Props) {
  const item = use(ItemDetailContext)
  // Hooks must run in the same order on every render, so this one stands before the early returns
  // although only `ItemLayout` uses its result.
  const opening = useLeftOpening()
  if (state === 'loading') return <ItemSkeleton />
  if (state === 'failed') return <ItemFailed error={error} onRetry={onRetry} />
  // A state other than "loading" or "failed" that comes without an item ends up as "missing", as
  // does an item for which `layoutOf` says so.
  const layout = item ? layoutOf(item.staticData.itemInfo) : 'missing'
  if (layout === 'missing') return <ItemNotFound />
  return (
    <View style={styles.full}>
      {/* The item stays mounted under the evaluations, so it keeps its scroll position. */}
      <View style={styles.full} {...outOfReach(showsEvaluations)}>
        <IsCoveredContext value={showsEvaluations}>
          {layout === 'gift' ? <GiftLayout /> : <ItemLayout opening={opening} />}
        </IsCoveredContext>
      </View>
      {showsEvaluations && <AllEvaluations />}
    </View>
  )
})
