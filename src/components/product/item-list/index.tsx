import {useMemo} from 'react'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {range} from 'es-toolkit/math/range'
import type {FrontItem} from '@/api/item/search'
import {Rows} from '@/components/common/rows'
import {keyOf, numberRepeated} from '@/components/common/rows/keys'
import {FlowList} from '@/components/common/scroller/flow-list'
import {SideScroller} from '@/components/common/side-scroller'
import {Skeleton} from '@/components/common/skeleton'
import {Waterfall} from '@/components/common/waterfall'
import {hasTags} from '@/components/product/card-parts/tag-row'
import {useCurrentRoute} from '@/hooks/use-current-route'
import {useSame} from '@/hooks/use-same'
import {useShoppingMode} from '@/services/shopping-mode'
import {rowsOf, SHAPES} from './layouts'
import type {Row, Shape} from './layouts'
import {ProductTile} from './product-tile'
import {limitOf, shownItems} from './shown-items'
import {styles, WORDS_HEIGHT} from './style'
import type {ItemListOptions, ListEntry, TileLook} from './types'

export type {ItemListOptions}

export interface ItemListProps {
  data: readonly ListEntry[]
  options: ItemListOptions
  /** `borderRadius` and `itemWrap` style each card. */
  borderRadius?: number
  itemWrap?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
  /** Reports presses to the analytics, with the fields in `exposeProps`. */
  isExpose?: boolean
  exposeProps?: Record<string, string>
  isNoShowAddCart?: boolean
  /** Narrow cards pass this on to the item's page. */
  dataFrom?: string
  /** The number of grey cards that show while `data` is loading. They are as high as the real ones. */
  skeletons?: number
}

/** Grey cards have no item. */
interface Cell {
  id: string
  item?: FrontItem
  defaultSkuId?: FrontItem['defaultSkuId']
}

/**
 * Products in one of the layouts that the mall's operator can choose. The list scrolls with the `Scroller` around it.
 */
export function ItemList({data, options, skeletons = 0, contentContainerStyle, ...props}: ItemListProps) {
  const items = useSame(shownItems(data, options))
  const skeletonCount = data.length ? 0 : Math.min(skeletons, limitOf(options))
  const cells = useMemo((): Cell[] => {
    if (skeletonCount) return range(skeletonCount).map((index) => ({id: `grey-${index}`}))
    const ids = numberRepeated(items.map(keyOf)) // The same product may be in the list twice.
    return items.map((item, index) => ({id: ids[index]!, item, defaultSkuId: item.defaultSkuId}))
  }, [items, skeletonCount])

  const isInHouse = useCurrentRoute().routeName === 'InternalPurchase'
  const {isPointsMall} = useShoppingMode()
  const hasButton = !props.isNoShowAddCart && !isPointsMall // The cart takes no points.
  const look = useSame<TileLook>({
    ...options,
    isPointsMall,
    isInHouse,
    hasButton,
    // In a flash sale the cards have neither tags nor a button, and would all end with an empty line.
    hasTagRow: hasButton || isInHouse || items.some(hasTags),
    clickArgs: props.isExpose ? (props.exposeProps ?? {}) : undefined,
    dataFrom: props.dataFrom,
  })

  const {itemListType} = options
  const isStrip = itemListType === 'horizontalScroll'
  const isWaterfall = itemListType === 'twoInLine' && String(options.showItemStyle) === '1'
  const card = useSame([
    styles.card,
    isStrip ? styles.inStrip : !isWaterfall && styles.inRow,
    props.itemWrap,
    isWaterfall && styles.inColumn,
    {borderRadius: props.borderRadius},
  ])
  if (!cells.length) return null

  const draw = (shape: Shape, {id, item}: Cell) => <ProductTile key={id} {...{item, shape, look}} style={card} />
  const drawInStrip = (cell: Cell) => draw('strip', cell)
  const drawRow = ({shape, columns, cells}: Row<Cell>) => (
    <View style={styles.row}>
      {cells.map((cell) => draw(shape, cell))}
      {range(columns - cells.length).map((index) => (
        <View key={index} style={[card, styles.emptyPlace]} />
      ))}
    </View>
  )

  const list = isStrip ? (
    <SideScroller contentContainerStyle={contentContainerStyle}>
      {skeletonCount ? cells.map(drawInStrip) : <Rows rows={cells}>{drawInStrip}</Rows>}
    </SideScroller>
  ) : isWaterfall ? (
    <Waterfall data={cells} renderItem={({item}) => draw('half', item)} wrapStyle={styles.waterfall} />
  ) : (
    <Lines rows={rowsOf(cells, itemListType)} renderRow={drawRow} style={contentContainerStyle} />
  )
  return skeletonCount ? <Skeleton fits>{list}</Skeleton> : list
}

interface LinesProps {
  rows: Row<Cell>[]
  renderRow: (row: Row<Cell>) => ReactNode
  style: StyleProp<ViewStyle>
}

/** Grey cards aren't records. */
const itemsOf = ({cells}: Row<Cell>) => cells.filter(({item}) => item)

function Lines({rows, ...props}: LinesProps) {
  const {shape} = rows[0]
  const rowHeight = Number(SHAPES[shape].picture.height) + (shape === 'row' ? 24 : WORDS_HEIGHT)
  return <FlowList data={rows} {...{itemsOf, rowHeight}} {...props} />
}
