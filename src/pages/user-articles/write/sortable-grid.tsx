/*
 * Shows cells in a grid and lets a finger carry one of them to another place. One pan responder
 * serves the whole grid: it finds the touched place, starts a drag, moves the cell and at last
 * reports the move, while the order of the cells stays with the parent. A drag counts only once
 * the cell has finished growing, which the cell reports back through a callback that sets a ref.
 * Each cell has an animated position, set by the finger while it is held and by the cell's own
 * effect otherwise.
 */
import {useEffect, useLayoutEffect, useRef, useState} from 'react'
import type {Key, PropsWithChildren, ReactElement} from 'react'
import {Animated, Easing, PanResponder, View} from 'react-native'
import type {PanResponderGestureState, ViewInstance, ViewStyle} from 'react-native'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {cornerOf, heightFor, keepInside, placeAt, placeDuring, targetOf} from './places'
import type {Point} from './places'
import {styles} from './style'

/** The number of points that a finger may move during a press. */
const SLACK = 4

/** Without this, a browser would scroll the page or select text during a drag. */
const ownSwipes = {touchAction: 'none', userSelect: 'none'} as ViewStyle

interface Drag {
  /** The key of the dragged cell, because its position can change during the drag. */
  key: Key | null
  from: number
  to: number
}

interface Props {
  cells: readonly ReactElement[]
  /** The number of cells that can be dragged. The others stay behind them. */
  movable: number
  onMove: (from: number, to: number) => void
  /** Called when a drag begins and ends, to keep the page from scrolling meanwhile. */
  onDrag: (isDragged: boolean) => void
}

export function SortableGrid({cells, movable, onMove, onDrag}: Props) {
  const [drag, setDrag] = useState<Drag>()
  // If the cells change during a drag and another one now stands at this index, the drag is
  // ignored.
  const held = drag && cells[drag.from]?.key === drag.key ? drag : undefined
  const isLifted = useRef(false)
  // The positions belong to keys and not to places, so that after a reorder a cell glides on from
  // where it was.
  const [positions] = useState(() => new Map<Key | null, Animated.ValueXY>())
  const positionOf = (key: Key | null, place: number) => {
    const position = positions.get(key) ?? new Animated.ValueXY(cornerOf(place))
    positions.set(key, position)
    return position
  }

  const grid = useRef<ViewInstance>(null)
  const corner = useRef<Point>({x: 0, y: 0})
  const touched = useRef(-1)
  const isWanted = usePersistFn((_: unknown, {moveX, moveY, dx, dy}: PanResponderGestureState) => {
    // The finger has already moved when this is asked. Subtracting the distance gives the point
    // where it began, and subtracting the corner turns that from page into grid coordinates.
    touched.current = placeAt({x: moveX - dx - corner.current.x, y: moveY - dy - corner.current.y})
    // A movement of 3 by 2 points is about 3.6 long and stays a press, while 3 by 3 is about 4.2
    // and can begin a drag.
    return Math.hypot(dx, dy) > SLACK && touched.current >= 0 && touched.current < movable
  })
  const take = usePersistFn(() => {
    const from = touched.current
    isLifted.current = false
    setDrag({key: cells[from]!.key, from, to: from})
    onDrag(true)
  })
  const follow = usePersistFn((_: unknown, {dx, dy}: PanResponderGestureState) => {
    if (!held || !isLifted.current) return
    const way = keepInside(held.from, {x: dx, y: dy}, movable)
    const start = cornerOf(held.from)
    positionOf(held.key, held.from).setValue({x: start.x + way.x, y: start.y + way.y})
    const to = targetOf(held.from, way, movable)
    // The cell follows the finger through its animated position, so a new render is needed only
    // when the target changes.
    if (to !== held.to) setDrag({...held, to})
  })
  const letGo = usePersistFn(() => {
    setDrag(undefined)
    onDrag(false)
  })
  const drop = usePersistFn((_: unknown, {dx, dy}: PanResponderGestureState) => {
    // The drag ends here even if nothing was lifted. The value of held comes from the last render,
    // so it can still be read afterwards.
    letGo()
    if (!held || !isLifted.current) return
    const to = targetOf(held.from, keepInside(held.from, {x: dx, y: dy}, movable), movable)
    if (to !== held.from) onMove(held.from, to)
  })

  const [{panHandlers}] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponderCapture() {
        // The grid is measured at each touch, because the page may have scrolled.
        grid.current?.measure((_x, _y, _width, _height, x, y) => {
          corner.current = {x, y}
        })
        return false
      },
      onMoveShouldSetPanResponder: isWanted,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: take,
      onPanResponderMove: follow,
      onPanResponderRelease: drop,
      onPanResponderTerminate: letGo,
    }),
  )
  return (
    <View ref={grid} collapsable={false} style={{height: heightFor(cells.length)}} {...panHandlers}>
      {cells.map((cell, place) => (
        <Cell
          key={cell.key}
          place={held ? placeDuring(place, held) : place}
          position={positionOf(cell.key, place)}
          isHeld={!!held && place === held.from}
          isMovable={place < movable}
          onLifted={() => {
            isLifted.current = true
          }}
        >
          {cell}
        </Cell>
      ))}
    </View>
  )
}

type CellProps = PropsWithChildren<{
  place: number
  position: Animated.ValueXY
  isHeld: boolean
  isMovable: boolean
  onLifted: () => void
}>

const LIFTED = 1.1

/** A cell that isn't held moves to its place with an animation. */
function Cell({place, position, isHeld, isMovable, onLifted, children}: CellProps) {
  const {x, y} = cornerOf(place)
  useLayoutEffect(() => {
    // While the cell is held, the finger sets its position, and an animation would work against
    // that. After the release it glides from the finger to its place.
    if (isHeld) return undefined
    if (!isMovable) return position.setValue({x, y})
    const easing = Easing.out(Easing.quad)
    const glide = Animated.timing(position, {toValue: {x, y}, duration: 300, easing, useNativeDriver: false})
    glide.start()
    return glide.stop
  }, [position, x, y, isHeld, isMovable])

  const [scale] = useState(() => new Animated.Value(1))
  const tellLifted = usePersistFn(onLifted)
  useEffect(() => {
    const lift = Animated.timing(scale, {toValue: isHeld ? LIFTED : 1, duration: 100, useNativeDriver: false})
    // A release within the 100 ms stops the animation, so finished is false and the cell doesn't
    // count as lifted. Shrinking back finishes too, hence the check of isHeld.
    lift.start(({finished}) => finished && isHeld && tellLifted())
    return lift.stop
  }, [scale, isHeld, tellLifted])

  return (
    <Animated.View
      style={[
        styles.cell,
        isMovable && ownSwipes,
        isHeld && styles.held,
        {
          opacity: scale.interpolate({inputRange: [1, LIFTED], outputRange: [1, 0.8]}),
          transform: [...position.getTranslateTransform(), {scale}],
        },
      ]}
    >
      {children}
    </Animated.View>
  )
}
