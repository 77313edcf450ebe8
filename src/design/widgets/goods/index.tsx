/*
 * Draws the products of the source that the settings name, narrowed by the page's search word. The
 * goods go from the source hook through the search filter into the list, and the filter's state
 * decides between skeletons, a retry and nothing at all. During a search, the page is told whether
 * this widget came out empty. A view around the list reports the exposure of goods from a launch
 * plan.
 */
import {useEffect, useMemo} from 'react'
import {ItemList} from '@/components/product/item-list'
import type {ItemListOptions} from '@/components/product/item-list'
import {scheduleArgs} from '@/design/blocks/launch-schedule'
import {listOf} from '@/design/blocks/settings'
import {useItemByType} from '@/design/blocks/use-item-by-type'
import type {ItemSource} from '@/design/blocks/use-item-by-type'
import {countExpected} from '@/design/blocks/use-picked-items'
import type {DesignWidgetProps, Picture} from '@/design/engine/types'
import {ListFooter} from '@/hooks/use-pagination/list-footer'
import {ExposeView} from '@/services/analytics'
import {styles} from './style'
import {useFound} from './use-found'

interface Settings
  extends Omit<ItemSource, 'shopInfo' | 'inStock'>, Pick<ItemListOptions, 'itemListType' | 'cornerMark'> {
  /** The names of the list's switches that are on, such as "showName" and "hideSoldOut". */
  contentShow: string[]
  /** "1" gives round corners. */
  borderType: string
  markImage: Picture
}

/** Products from any source and in any layout. On a shop's own pages, they are that shop's. */
export default function Goods({
  id,
  designContext,
  shopInfo,
  activityKeyword,
  onSearched,
  ...page
}: DesignWidgetProps<Settings>) {
  const {type = 'ITEMS', SHOP, MERCHANT, VARIETY, idsStr, launchScheduleId, number, borderType} = designContext
  const source = {type, SHOP, MERCHANT, VARIETY, idsStr, launchScheduleId}
  // The number is part of the request only for the intelligent source. For each type it also
  // reaches the list, as `itemNum`, and the count of skeletons.
  const goods = useItemByType({
    ...source,
    number: type === 'INTELLIGENT' ? number : undefined,
    inStock: true,
    shopInfo,
  })
  const {items, isPending, isError, refetch} = useFound(goods, activityKeyword)
  const isBlank = !items.length && !isPending
  // A failed or pending widget doesn't count as empty, because it isn't known yet whether it has a
  // match.
  const isEmpty = isBlank && !isError
  // This stands above the early return because a widget that draws nothing must report as well.
  // Without a search word, nothing is reported.
  useEffect(() => {
    if (activityKeyword) onSearched?.(id, isEmpty)
  }, [id, activityKeyword, isEmpty, onSearched])
  const options = useMemo(() => listOptions(designContext), [designContext])

  const {currentUrl = '', currentPageName} = page
  // These are the parameters for single items. They are memoized, so the list gets the same object
  // until the page or the schedule changes.
  const exposeProps = useMemo(
    () => ({
      Um_Event_Id: 'Um_Event_ItemView',
      Um_Key_Url: currentUrl,
      ...scheduleArgs(launchScheduleId, currentPageName),
    }),
    [currentUrl, currentPageName, launchScheduleId],
  )
  // If goods are left after an error, they are drawn and the retry isn't shown.
  if (isBlank) return isError ? <ListFooter onRetry={refetch} /> : null

  // Skeletons aren't products, so exposure starts only when the plan's goods have taken their
  // place.
  const isExpose = type === 'PLAN' && !isPending
  const borderRadius = String(borderType) === '1' ? 8 : 0
  // The view around the list shares the parameters of the items, but its own event id comes later
  // in the spread and replaces theirs.
  return (
    <ExposeView
      nativeID={id}
      isExpose={isExpose}
      exposeParams={{...exposeProps, Um_Event_Id: 'Um_Event_PageExposure'}}
      style={{borderRadius}}
    >
      <ItemList
        data={items}
        skeletons={isPending ? countExpected({...source, number}) : 0}
        {...{options, borderRadius, isExpose, exposeProps}}
        itemWrap={styles.card}
        contentContainerStyle={styles.list}
      />
    </ExposeView>
  )
}

/**
 * Turns the list of names in `contentShow` into separate switches. A name that isn't in it gives
 * false, so ["showName"] shows names but no prices. Without a layout, the products stand in two
 * columns.
 */
function listOptions({itemListType, cornerMark, markImage, number, contentShow}: Partial<Settings>): ItemListOptions {
  const isOn = (name: keyof ItemListOptions) => listOf(contentShow).includes(name)
  return {
    itemListType: itemListType ?? 'twoInLine',
    cornerMark,
    markImage: markImage?.src,
    itemNum: number,
    showName: isOn('showName'),
    showLowPrice: isOn('showLowPrice'),
    showHighPrice: isOn('showHighPrice'),
    showInventory: isOn('showInventory'),
    hideSoldOut: isOn('hideSoldOut'),
  }
}
