import {Fragment, startTransition, useCallback, useMemo, useRef, useState} from 'react'
import type {ReactElement, Ref} from 'react'
import {StyleSheet} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import type {FlashListProps, FlashListRef, ListRenderItemInfo} from '@shopify/flash-list'
// The package's index brings its benchmarks, and refuses to load in tests.
import {FlashList} from '@shopify/flash-list/dist/FlashList'

export interface CommonFlatListProps<Row> extends Omit<FlashListProps<Row>, 'renderItem' | 'style'> {
  renderItem: (info: ListRenderItemInfo<Row>) => ReactElement | null
  style?: StyleProp<ViewStyle>
  ref?: Ref<FlashListRef<Row>>
}

const keyOf = (row: unknown, index: number) => {
  const {key, id} = (row ?? {}) as {key?: string; id?: string | number}
  return String(key ?? id ?? index)
}

/**
 * Between two pages the backend may get a new row: then the last one of the first page comes again with the second, and shows
 * twice if it has no `id`. Of two rows with the same key the library shows one, and a hole.
 */
function getKeys<Row>(data: readonly Row[], keyExtractor: (row: Row, index: number) => string) {
  const counts = new Map<string, number>()
  return data.map((row, index) => {
    const key = keyExtractor(row, index)
    const count = counts.get(key) ?? 0
    counts.set(key, count + 1)
    return count ? `${key} (${count})` : key
  })
}

/**
 * The library reports the end for each new array, also of the same rows. A page that maps its rows while drawing would ask
 * for a failed or empty page without end: so it is told once, until the rows differ, the shopper scrolls, or the
 * page has stopped listening for a while.
 */
function useEnd<Row>({
  data,
  onEndReached,
  onScroll,
}: CommonFlatListProps<Row>): Pick<CommonFlatListProps<Row>, 'onEndReached' | 'onScroll'> {
  const reported = useRef<typeof data>(undefined)
  if (!onEndReached || (reported.current && !isEqual(reported.current, data))) reported.current = undefined
  return {
    onEndReached() {
      if (reported.current) return
      reported.current = data
      onEndReached?.()
    },
    onScroll(event) {
      reported.current = undefined
      onScroll?.(event)
    },
  }
}

/** How far beyond the screen rows are drawn, so that they are there when they come into sight. */
const AHEAD = 400

// As in every other list, the rows move when one comes in above them.
const still = {disabled: true}

/**
 * A list that may be long: only the rows in sight exist. It fills its parent, which needs a height.
 * `onEndReached` is called once for each change of the rows, and on each return to the end: a page that failed is asked
 * for again when the shopper scrolls back to it.
 */
export function CommonFlatList<Row>(props: CommonFlatListProps<Row>) {
  const {data, renderItem, keyExtractor = keyOf, style, onLoad} = props
  const end = useEnd(props)
  // The rows in sight come first: on a slow phone that halves the wait.
  const [isDrawn, setDrawn] = useState(false)
  const keys = useMemo(() => getKeys(data ?? [], keyExtractor), [data, keyExtractor])
  // The library hands a row that has left the screen to the next item, with all that it remembers: of one product the
  // quantity, the open menu. A key of its own keeps them apart, and costs a tenth of the time. The library doesn't redraw
  // a row that only moved, which would go on using its old index: so the function is a new one whenever `data` is.
  const drawRow = useCallback(
    (info: ListRenderItemInfo<Row>) => <Fragment key={keys[info.index]}>{renderItem(info)}</Fragment>,
    [keys, renderItem],
  )
  return (
    <FlashList
      maintainVisibleContentPosition={still}
      drawDistance={isDrawn ? AHEAD : 1}
      {...props}
      {...(props.onEndReached && end)}
      onLoad={(info) => {
        startTransition(() => setDrawn(true))
        onLoad?.(info)
      }}
      renderItem={drawRow}
      keyExtractor={(_, index) => keys[index]!}
      style={StyleSheet.flatten(style)}
    />
  )
}
