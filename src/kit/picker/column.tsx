import {memo, useCallback, useEffect, useImperativeHandle, useLayoutEffect, useRef} from 'react'
import {ScrollView, View} from 'react-native'
import type {NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance} from 'react-native'
import {clamp} from 'es-toolkit/math/clamp'
import {Text} from '@/kit/text'
import {forScreenReaders, snapTo} from '@/platform/wheel'
import type {Option} from './options'
import {ROW_HEIGHT, styles} from './style'

// Browsers don't report the end of scrolling. A column that hasn't moved for this time has stopped.
const REST_MS = 120

const snapping = snapTo(ROW_HEIGHT)

export interface ColumnHandle {
  /** Reports the row that the column is passing, if it still turns. */
  settle: () => void
}

interface ColumnProps {
  label?: string
  options: Option<unknown>[]
  row: number
  isNarrow: boolean
  onTurn: (row: number) => void
  ref: React.Ref<ColumnHandle>
}

export function Column({label, options, row, isNarrow, onTurn, ref}: ColumnProps) {
  const scroller = useRef<ScrollViewInstance>(null)
  const offset = useRef(0)
  /** The row that was last set or reported. */
  const known = useRef(-1)
  /** The row to which the column scrolls by itself. The rows on the way there were not chosen. */
  const goal = useRef<number>(undefined)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const moveTo = (next: number, animated: boolean) => {
    const y = next * ROW_HEIGHT
    known.current = next
    if (animated) goal.current = next
    else offset.current = y
    scroller.current?.scrollTo({y, animated})
  }

  const settle = () => {
    clearTimeout(timer.current)
    const next = goal.current ?? clamp(Math.round(offset.current / ROW_HEIGHT), 0, options.length - 1)
    if (next === known.current) return
    known.current = next
    onTurn(next)
  }
  useImperativeHandle(ref, () => ({settle}))

  useLayoutEffect(() => {
    if (row !== known.current) moveTo(row, false)
  }, [row])
  useEffect(() => () => clearTimeout(timer.current), [])

  const follow = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      goal.current = undefined
      latest.current.settle()
    }, REST_MS)
  }

  const choose = (next: number) => {
    if (!options[next] || next === known.current) return
    moveTo(next, true)
    onTurn(next)
  }
  const latest = useRef({settle, choose})
  latest.current = {settle, choose}
  const press = useCallback((next: number) => latest.current.choose(next), [])

  const spoken = forScreenReaders({
    name: label ?? options[row]?.label,
    rows: options,
    row,
    turnBy: (rows) => choose(row + rows),
  })
  return (
    <View style={styles.column} {...spoken.around}>
      <ScrollView
        ref={scroller}
        {...snapping.column}
        {...spoken.column}
        contentContainerStyle={styles.rows}
        contentOffset={{x: 0, y: row * ROW_HEIGHT}}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        nestedScrollEnabled
        onScroll={follow}
        onScrollBeginDrag={() => (goal.current = undefined)}
      >
        <Rows options={options} isNarrow={isNarrow} onPress={press} />
      </ScrollView>
    </View>
  )
}

type RowsProps = Pick<ColumnProps, 'options' | 'isNarrow'> & {onPress: (row: number) => void}

/** A column of years has two hundred rows. `memo` keeps them from rendering while the column turns. */
const Rows = memo(function Rows({options, isNarrow, onPress}: RowsProps) {
  return options.map(({label}, index) => (
    // A View is much lighter than a Pressable, and a row needs no special look while it is pressed.
    <View
      key={index}
      style={[styles.row, snapping.row]}
      tabIndex={-1} // Without this the browser would cancel a mouse press on a row whose column has the focus.
      onStartShouldSetResponder={() => true}
      onResponderRelease={() => onPress(index)}
    >
      <Text numberOfLines={2} style={[styles.rowText, isNarrow && styles.narrowText]}>
        {label}
      </Text>
    </View>
  ))
})
