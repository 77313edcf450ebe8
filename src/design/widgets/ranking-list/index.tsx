/*
 * Shows several rankings of products under tabs, each row with a badge for its rank. The outer
 * component splits the titles, remembers which tab was pressed and hands its index down. The inner
 * one uses that index to pick the tab's own settings, has the goods fetched and draws grey rows, a
 * failure, an empty notice or the list. A rank is nothing but the place of an item in the fetched
 * order.
 */
import {useState} from 'react'
import {View} from 'react-native'
import type {FrontItem} from '@/api/item/search'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {FlowList} from '@/components/common/scroller/flow-list'
import {ProductHorizontal} from '@/components/product/product-horizontal'
import {RowSkeletons} from '@/design/blocks/row-skeletons'
import {SectionHeader} from '@/design/blocks/section-header'
import type {HeaderSettings} from '@/design/blocks/section-header'
import {usePickedItems} from '@/design/blocks/use-picked-items'
import type {DesignWidgetProps} from '@/design/engine/types'
import {Tabs} from '@/kit/tabs'
import {RankingIcon} from './ranking-icon'
import type {BadgeSettings} from './ranking-icon'
import {PICTURE, ROW_HEIGHT, styles} from './style'

interface Settings extends HeaderSettings, BadgeSettings {
  /** The tabs' titles, joined by commas. */
  rankTab: string
  /**
   * Colours both the chosen tab's text and the line under it. If empty, the tabs keep their own
   * colours.
   */
  colorTab: string
  /** The header's background. */
  bgColor: string
  /** The names of a tab's settings end in the tab's index. */
  [ids: `${'SHOP' | 'MERCHANT' | 'VARIETY' | 'itemIds'}${number}`]: string
  /**
   * Only its length counts: if it is empty or unset, the itemIds of the same tab are ignored.
   */
  [picked: `itemList${number}`]: unknown[]
}

type Props = DesignWidgetProps<Settings>

export default function RankingList({designContext, shopInfo, gotoPage}: Props) {
  const {rankTab, colorTab, bgColor} = designContext
  const [choice, choose] = useState(0)
  if (!rankTab) return null

  // The index of a title here is the number at the end of its settings' names, so an empty title
  // between two commas still takes up an index.
  const titles = String(rankTab).split(',')
  // With choice 2 and one title left, 2 < 1 is false and tab 0 shows. The state itself stays at 2,
  // so the choice holds again if the tabs return.
  const selected = choice < titles.length ? choice : 0 // The operator may have taken away the last tabs.
  return (
    <View style={styles.page}>
      <SectionHeader {...designContext} gotoPage={gotoPage} headerWrapStyle={!!bgColor && {backgroundColor: bgColor}} />
      <Tabs
        tabs={titles.map((title) => ({title}))}
        page={selected}
        onChange={choose}
        tabActiveTextStyle={!!colorTab && {color: colorTab}}
        tabLineStyle={!!colorTab && {backgroundColor: colorTab}}
      />
      {/* Each tab has its own list, so that another tab's goods never show with its ranks. */}
      <Ranking key={selected} tab={selected} designContext={designContext} shopInfo={shopInfo} />
    </View>
  )
}

/**
 * Its key is the tab, so React builds it anew on each change of tab and the hook starts without
 * the former tab's state.
 */
function Ranking({tab, designContext, shopInfo}: {tab: number} & Pick<Props, 'designContext' | 'shopInfo'>) {
  // Translates numbered settings into the plain names that the hook knows: for tab 2, SHOP2
  // becomes SHOP and itemIds2 becomes idsStr.
  const picked = {
    SHOP: designContext[`SHOP${tab}`],
    MERCHANT: designContext[`MERCHANT${tab}`],
    VARIETY: designContext[`VARIETY${tab}`],
    idsStr: designContext[`itemList${tab}`]?.length ? designContext[`itemIds${tab}`] : undefined,
  }
  const {items, skeletons, isError, error, refetch} = usePickedItems(picked, shopInfo)
  if (skeletons) return <RowSkeletons count={skeletons} picture={PICTURE} rowStyle={styles.row} />
  // The error is looked at only when there are no goods, so a failed refetch doesn't remove a list
  // that is already there.
  if (!items.length)
    return isError ? <LoadFailed size="small" error={error} onRetry={refetch} /> : <NoData size="small" />

  // The badge comes after the product so that it lies on top of it. It is placed relative to this
  // outer View, which includes the row's upper margin.
  const drawRow = (item: FrontItem, index: number) => (
    <View>
      <ProductHorizontal
        item={item}
        wrapStyle={styles.row}
        imageStyle={PICTURE}
        rightWrapStyle={styles.words}
        pointPriceStyle={styles.points}
      />
      <RankingIcon {...designContext} ranking={index} />
    </View>
  )
  // The list is told the height of a whole row, margin included: 128 + 8 = 136.
  return <FlowList data={items} renderRow={drawRow} rowHeight={ROW_HEIGHT} />
}
