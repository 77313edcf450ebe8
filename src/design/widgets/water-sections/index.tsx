/*
 * Shows picked products in one column below a header. `usePickedItems` turns the settings into
 * products, or into a number of skeletons while they load. The skeletons use the same picture size
 * and row style as the real rows, so little moves when the products come.
 */
import type {FrontItem} from '@/api/item/search'
import {FlowList} from '@/components/common/scroller/flow-list'
import {ProductHorizontal} from '@/components/product/product-horizontal'
import {RowSkeletons} from '@/design/blocks/row-skeletons'
import {SectionHeader} from '@/design/blocks/section-header'
import type {HeaderSettings} from '@/design/blocks/section-header'
import type {Numeric} from '@/design/blocks/settings'
import {usePickedItems} from '@/design/blocks/use-picked-items'
import type {PickedSettings} from '@/design/blocks/use-picked-items'
import type {DesignWidgetProps} from '@/design/engine/types'
import {PICTURE, ROW_HEIGHT, styles} from './style'

interface Settings extends HeaderSettings, PickedSettings {
  /** The maximum number of products. */
  itemSize: Numeric
}

/**
 * It is outside the component, so the list gets the same function on each render.
 */
const drawRow = (item: FrontItem) => (
  <ProductHorizontal item={item} wrapStyle={styles.row} rightWrapStyle={styles.words} />
)

export default function WaterSections({designContext, shopInfo, gotoPage}: DesignWidgetProps<Settings>) {
  // The limit goes to the hook, so `items` needs no cutting here.
  const {items, skeletons} = usePickedItems(designContext, shopInfo, designContext.itemSize)
  // Without products the header goes too, so no title is left above an empty space.
  if (!items.length && !skeletons) return null
  return (
    <>
      <SectionHeader {...designContext} gotoPage={gotoPage} headerWrapStyle={styles.header} />
      {skeletons ? (
        <RowSkeletons count={skeletons} picture={PICTURE} rowStyle={styles.row} />
      ) : (
        <FlowList data={items} renderRow={drawRow} rowHeight={ROW_HEIGHT} />
      )}
    </>
  )
}
