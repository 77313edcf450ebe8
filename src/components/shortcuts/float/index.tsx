import {useEffect, useRef, useState} from 'react'
import type {PropsWithChildren} from 'react'
import {Animated, PanResponder, View} from 'react-native'
import type {PanResponderGestureState, ViewInstance, ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {deviceHeight, deviceWidth} from '@/constants/settings'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {atRest, underFinger} from './place'
import type {Size} from './place'
import {styles} from './style'

/** A finger may move this far, in points, and still press. */
const TAP_TOLERANCE = 4

/** Without this, a browser would scroll its own page with the drag. */
const ownSwipes = {touchAction: 'none'} as ViewStyle

const START = {isLeft: false, top: 350}

/**
 * Floats over the page. It can be dragged, and then springs to the nearer side. It must be a direct child of the page's
 * frame.
 */
export function Float({size, children}: PropsWithChildren<{size: Size}>) {
  const [page, setPage] = useState({width: deviceWidth, height: deviceHeight})
  const {top} = useSafeAreaInsets()
  const room = {width: page.width, top, bottom: page.height}
  const [rest, setRest] = useState(START)
  const [isDragged, setDragged] = useState(false)
  const [isHeld, setHeld] = useState(false)
  const {x, y} = atRest(rest, size, room)
  const [position] = useState(() => new Animated.ValueXY({x, y}))

  useEffect(() => {
    if (isDragged) return undefined
    const spring = Animated.spring(position, {toValue: {x, y}, speed: 150, bounciness: 0, useNativeDriver: false})
    spring.start()
    return spring.stop
  }, [position, x, y, isDragged])

  const layer = useRef<ViewInstance>(null)
  const corner = useRef({x: 0, y: 0})
  const fingerOf = ({moveX, moveY}: PanResponderGestureState) => ({
    x: moveX - corner.current.x,
    y: moveY - corner.current.y,
  })
  const follow = usePersistFn((_: unknown, gesture: PanResponderGestureState) =>
    position.setValue(underFinger(fingerOf(gesture), size, room)),
  )
  const drop = usePersistFn((_: unknown, gesture: PanResponderGestureState) => {
    const finger = fingerOf(gesture)
    setRest({isLeft: finger.x < room.width / 2, top: underFinger(finger, size, room).y})
    setDragged(false)
  })
  const [{panHandlers}] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, {dx, dy}) => Math.hypot(dx, dy) > TAP_TOLERANCE,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant() {
        layer.current?.measure((_x, _y, _width, _height, left, upper) => (corner.current = {x: left, y: upper}))
        setDragged(true)
      },
      onPanResponderMove: follow,
      onPanResponderRelease: drop,
      onPanResponderTerminate: drop,
    }),
  )

  return (
    <View
      ref={layer}
      style={styles.layer}
      // A hidden page reports a height of 0.
      onLayout={({nativeEvent: {layout}}) => layout.height > 0 && setPage(layout)}
    >
      <Animated.View
        {...panHandlers}
        style={[styles.float, ownSwipes, size, position.getLayout()]}
        onPointerDown={({nativeEvent}) => setHeld(nativeEvent.pointerType === 'mouse' && nativeEvent.button === 0)}
        onPointerUp={() => setHeld(false)}
        onPointerLeave={() => setHeld(false)}
      >
        {/* A quick mouse leaves the float, which then gets no more events. This larger area keeps the mouse inside. */}
        <View style={[styles.reach, !isHeld && styles.untouchable]} />
        {/* In a browser, the end of a drag also presses what is under the mouse. */}
        <View style={[styles.content, isDragged && styles.untouchable]}>{children}</View>
      </Animated.View>
    </View>
  )
}
