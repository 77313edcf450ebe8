import {memo, use, useEffect, useMemo, useRef, useState} from 'react'
import type {ReactElement, ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {sumBy} from 'es-toolkit/math/sumBy'
import {useStore} from 'zustand'
import {createStore} from 'zustand/vanilla'
import {keyOf, numberRepeated, targetOf} from '@/components/common/rows/keys'
import type {Keyed} from '@/components/common/rows/keys'
import {Steady, SteadyRow} from '@/components/common/rows/steady'
import {SightContext} from './sight'
import {usePlace} from './use-place'

interface Props<Row> {
  /** One entry for each row. For several columns, `chunk` the items first. */
  data: readonly Row[]
  /** A row has to include the space below it, because `gap` in the list's style does nothing. */
  renderRow: (row: Row, index: number) => ReactNode
  /** The height that is assumed for rows until they are drawn. */
  rowHeight: number
  /**
   * Called near the end of the list, once for each number of rows, and again on each return to the end. Leave it out
   * while the rows for other filters load: those then report their own end, even if they are the same.
   */
  onEndReached?: () => void
  style?: StyleProp<ViewStyle>
}

/** For rows that are neither records nor lists of records. */
interface OtherProps<Row> extends Props<Row> {
  /** Returns the records in a row. */
  itemsOf: (row: Row) => readonly Keyed[]
}

const recordsIn = (row: unknown) => [row].flat() as Keyed[]

/**
 * A list that scrolls with the `Scroller` around it, and mounts only the rows near the screen. Without a `Scroller` it
 * mounts all of them. Rows that have just moved take no press.
 */
export function FlowList<Row extends Keyed | readonly Keyed[]>(props: Props<Row>): ReactElement
export function FlowList<Row>(props: OtherProps<Row>): ReactElement
export function FlowList<Row>(props: Props<Row> & Partial<OtherProps<Row>>) {
  const {data, renderRow, itemsOf = recordsIn, rowHeight, onEndReached, style} = props
  const {keys, targets, ends} = useMemo(() => {
    const rows = data.map(itemsOf)
    let end = 0
    return {
      keys: numberRepeated(rows.map(([first], index) => keyOf(first, index))),
      targets: rows.flatMap((items) => items.map((item, index) => targetOf(item, keyOf(item, index)))),
      /** The place of each row's last target. */
      ends: rows.map(({length}) => (end += length) - 1),
    }
  }, [data, itemsOf])
  // The empty space in place of a row that isn't mounted must be exactly as high as the row was.
  const [heights] = useState(() => new Map<string, number>())
  const heightOf = (key: string) => heights.get(key) ?? rowHeight

  /** Both values are distances from the top of the list. */
  function rowsWithin(from: number, to: number) {
    let [first, end, y] = [0, 0, 0]
    for (const key of keys) {
      if (y < to) end++
      y += heightOf(key)
      if (y <= from) first++
    }
    return {first, end}
  }

  // Until the list knows its position, it assumes the top of the screen.
  const screen = use(SightContext)?.height ?? Infinity
  // A store redraws at once. React lets a state wait while pictures arrive, and a slow phone would scroll into blank
  // space.
  const [drawn] = useState(() => createStore(() => ({first: 0, end: Math.ceil(screen / rowHeight)})))
  const {first, end} = useStore(drawn)
  const reportedEnd = useRef<string>(undefined)
  const hasEnd = !!onEndReached

  const {ref, measure} = usePlace((listTop, sight) => {
    const {reach, foresight} = sight
    const [top, bottom] = [sight.top - listTop, sight.bottom - listTop]

    // Rows are added several at a time. One by one, they would come too late on a slow phone.
    const needed = rowsWithin(top - reach, bottom + reach)
    const wanted = rowsWithin(top - 1.5 * reach, bottom + 1.5 * reach)
    const lacksRows = needed.first < needed.end && (needed.first < first || needed.end > end)
    const isOutOfSight = wanted.first === wanted.end && first < end
    if (lacksRows || isOutOfSight) drawn.setState(wanted)

    const listEnd = sumBy(keys, heightOf)
    const isNearEnd = hasEnd && keys.length > 0 && listEnd <= bottom + foresight && listEnd >= top - reach
    const lastReported = reportedEnd.current
    reportedEnd.current = isNearEnd ? `${keys.length} ${keys.at(-1)}` : undefined
    if (isNearEnd && reportedEnd.current !== lastReported) onEndReached?.()
  })

  const lastKey = keys.at(-1)
  useEffect(measure, [measure, keys.length, lastKey, hasEnd])

  return (
    <View style={style}>
      <View ref={ref} collapsable={false} style={{height: sumBy(keys.slice(0, first), heightOf)}} />
      <Steady targets={targets}>
        {keys.slice(first, end).map((key, at) => (
          <Measured
            key={key}
            id={key}
            row={data[first + at]}
            index={first + at}
            end={ends[first + at]}
            {...{renderRow, heights}}
          />
        ))}
      </Steady>
      {/* A margin, because the browser would hold a view in place and scroll on with each new row above it. */}
      <View style={{marginTop: sumBy(keys.slice(end), heightOf)}} />
    </View>
  )
}

interface RowProps<Row> extends Pick<Props<Row>, 'renderRow'> {
  id: string
  row: Row
  index: number
  /** The place of the row's last target among those of all rows. */
  end: number
  heights: Map<string, number>
}

function MeasuredRow<Row>({id, row, index, end, renderRow, heights}: RowProps<Row>) {
  return (
    // On a covered page the browser reports a size of 0.
    <SteadyRow index={end} onLayout={({nativeEvent: {layout}}) => layout.width > 0 && heights.set(id, layout.height)}>
      {renderRow(row, index)}
    </SteadyRow>
  )
}

const Measured = memo(MeasuredRow) as typeof MeasuredRow
