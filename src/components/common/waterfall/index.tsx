import {use, useState} from 'react'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {LayoutChangeEvent, StyleProp, ViewStyle} from 'react-native'
import {Scroller} from '@/components/common/scroller'
import {FlowList} from '@/components/common/scroller/flow-list'
import {SightContext} from '@/components/common/scroller/sight'
import {createStyle} from '@/utils/style'

/** `Waterfall` writes these fields onto each record. */
interface Place {
  totalIndex: number
  /** 0 is the left column, 1 the right. */
  index: number
  columnIndex: number
  height: number
}

interface Props<Item> {
  data?: readonly Item[] | null
  /** Pass `getItemLayout` to the `onLayout` of the card, so that its real height counts from the next render on. */
  renderItem: (cell: {item: Item & Place; getItemLayout: (event: LayoutChangeEvent) => void}) => ReactNode
  /** Each column calls this, so it may be called twice. */
  onEndReached?: () => void
  wrapStyle?: StyleProp<ViewStyle>
}

const GAP = 7
const USUAL_HEIGHT = 240

const styles = createStyle({
  columns: {paddingHorizontal: '$pageMargin', flexDirection: 'row', alignItems: 'flex-start', columnGap: GAP},
  column: {flex: 1},
})

function toColumns<Item extends object>(data: readonly Item[], heights: Map<number, number>) {
  const columns: (Item & Place)[][] = [[], []]
  const totals = [0, 0]
  data.forEach((item, totalIndex) => {
    const index = totals[0] <= totals[1] ? 0 : 1
    const place = {totalIndex, index, columnIndex: columns[index].length, height: index ? 160 : 150}
    columns[index].push(Object.assign(item, place))
    totals[index] += heights.get(totalIndex) ?? USUAL_HEIGHT
  })
  return columns
}

/** Cards of different heights in two columns. It brings its own `Scroller` if there is none around it. */
export function Waterfall<Item extends {id: number | string}>({
  data,
  renderItem,
  onEndReached,
  wrapStyle,
}: Props<Item>) {
  const [heights] = useState(() => new Map<number, number>())
  const renderRow = (item: Item & Place) =>
    renderItem({
      item,
      getItemLayout: ({nativeEvent}) => void heights.set(item.totalIndex, nativeEvent.layout.height + GAP),
    })

  const columns = (
    <View style={[styles.columns, wrapStyle]}>
      {toColumns(data ?? [], heights).map((column, side) => (
        <FlowList
          key={side}
          data={column}
          rowHeight={USUAL_HEIGHT}
          style={styles.column}
          {...{renderRow, onEndReached}}
        />
      ))}
    </View>
  )
  return use(SightContext) ? columns : <Scroller>{columns}</Scroller>
}
