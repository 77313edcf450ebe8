import {createContext, Fragment, use, useCallback, useMemo, useRef} from 'react'
import type {ComponentProps, ReactElement, Ref} from 'react'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import type {FlashListProps, FlashListRef, ListRenderItemInfo} from '@shopify/flash-list'
// The package's index also loads its benchmarks, and fails to load in tests.
import {FlashList} from '@shopify/flash-list/dist/FlashList'
import {keyOf, numberRepeated, targetOf} from '@/components/common/rows/keys'
import {Steady, SteadyRow} from '@/components/common/rows/steady'
import {outOfReach} from '@/kit/out-of-reach'
import {sortedForTab} from '@/platform/keyboard'

export interface CommonFlatListProps<Row> extends Omit<FlashListProps<Row>, 'renderItem' | 'CellRendererComponent'> {
  /** Whether the rows answer something else than what the person has chosen. Then they can't be pressed. */
  isOutdated?: boolean
  renderItem: (info: ListRenderItemInfo<Row>) => ReactElement | null
  ref?: Ref<FlashListRef<Row>>
}

/**
 * The library calls `onEndReached` for each new array, even if it holds the same rows. A page that maps its rows while
 * it renders would request a failed or empty page forever. So the page is told once, until the rows change, the user
 * scrolls, or the page has removed its `onEndReached` for a while.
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

const OutdatedContext = createContext(false)

/** The view around a row. It decides whether the row takes presses, so a change of that doesn't redraw the row. */
const Cell = (props: ComponentProps<typeof SteadyRow>) => (
  <SteadyRow {...props} {...outOfReach(use(OutdatedContext))} {...sortedForTab} />
)

/** Rows are drawn this many points before they scroll into sight. */
const AHEAD = 400

/** How many screens before its end a list asks for its next page, so that a fast swipe doesn't end there. */
const FORESIGHT = 2

// Rows move when others come or go above them. `PagedList` keeps those in sight in their place.
const DISABLED = {disabled: true}

/**
 * A list for many rows. Only those in sight are mounted. Its parent needs a height. `onEndReached` is called once for
 * each change of the rows, and whenever the user scrolls back to the end, so that a page that failed is requested
 * again. Rows that have just moved take no press.
 */
export function CommonFlatList<Row>(props: CommonFlatListProps<Row>) {
  const {data, renderItem, keyExtractor = keyOf, isOutdated = false} = props
  const end = useEnd(props)
  const keys = useMemo(() => numberRepeated((data ?? []).map(keyExtractor)), [data, keyExtractor])
  const targets = useMemo(() => keys.map((key, index) => targetOf(data![index], key)), [data, keys])
  // When a row leaves the screen, the library gives its component to another item, with all of its state: one product
  // would show another one's quantity. A key for each row prevents that, and costs a tenth of the time. The library
  // also doesn't redraw a row that has only moved, so the row would use its old index. That is why this function
  // changes whenever `data` does.
  const drawRow = useCallback(
    (info: ListRenderItemInfo<Row>) => <Fragment key={keys[info.index]}>{renderItem(info)}</Fragment>,
    [keys, renderItem],
  )
  return (
    <OutdatedContext value={isOutdated}>
      <Steady targets={targets}>
        <FlashList
          keyboardShouldPersistTaps="handled"
          maintainVisibleContentPosition={DISABLED}
          drawDistance={AHEAD}
          onEndReachedThreshold={FORESIGHT}
          {...props}
          {...(props.onEndReached && end)}
          CellRendererComponent={Cell}
          renderItem={drawRow}
          keyExtractor={(_, index) => keys[index]!}
        />
      </Steady>
    </OutdatedContext>
  )
}
