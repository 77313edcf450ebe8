import {
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import type {ReactNode, Ref} from 'react'
import {ScrollView} from 'react-native'
import type {NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance, ViewStyle} from 'react-native'
import type {getSizes} from './sizes'
import {Slide} from './slide'
import {useClock} from './use-clock'

export interface SliderHandle {
  goTo(index: number): void
}

export interface SliderProps {
  ref?: Ref<SliderHandle>
  items: readonly ReactNode[]
  current: number
  onChange: (index: number) => void
  sizes: ReturnType<typeof getSizes>
  vertical: boolean
  infinite?: boolean
  loopClonesPerSide?: number
  autoplay?: boolean
  /** In milliseconds. */
  autoplayInterval?: number
}

const REST_MS = 120

/**
 * Scrolls with the phone's own scrolling, which stops at each item. An infinite slider has copies of the last items
 * before the first one, and copies of the first items after the last one. After a swipe to a copy, the slider jumps to
 * the original, which looks the same.
 */
export function Slider({ref, items, current, onChange, sizes, vertical, ...props}: SliderProps) {
  const {infinite, loopClonesPerSide = 2, autoplay = false, autoplayInterval = 3000} = props
  const count = items.length
  const copies = infinite && count > 1 ? loopClonesPerSide : 0
  const indexAt = (place: number) => (((place - copies) % count) + count) % count

  const length = (vertical ? sizes.item.height : sizes.item.width) || 1
  const room = Math.max(0, ((vertical ? sizes.height : sizes.width) ?? length) - length)
  const neighbours = Math.ceil(room / 2 / length)

  // Draws what is in sight first. The items that a swipe would bring follow when the page has time for them.
  const looksAhead = useDeferredValue(true, false)

  const view = useRef<ScrollViewInstance>(null)
  const axis = vertical ? 'y' : 'x'
  // A phone would jump to a new `contentOffset`, so the first one stays.
  const [start] = useState({x: 0, y: 0, [axis]: (current + copies) * length})
  const place = useRef(current + copies)
  const reported = useRef(current)
  const isMovedByCode = useRef(false)
  const swipedAt = useRef(0)
  // If this is still true when the slider has stopped moving, a finger is holding it.
  const isBetweenItems = useRef(false)
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined)

  const scrollTo = (to: number, animated: boolean) => view.current?.scrollTo({[axis]: to * length, animated})

  function report(index: number) {
    if (index === reported.current) return
    reported.current = index
    onChange(index)
  }

  const onRest = useEffectEvent(() => {
    isMovedByCode.current = false
    report(indexAt(place.current))
    const original = reported.current + copies
    if (original !== place.current && !isBetweenItems.current) scrollTo(original, false)
  })

  function onScroll({nativeEvent: {contentOffset}}: NativeSyntheticEvent<NativeScrollEvent>) {
    place.current = Math.round(contentOffset[axis] / length)
    isBetweenItems.current = Math.abs(contentOffset[axis] - place.current * length) > 2
    if (!isMovedByCode.current && (isBetweenItems.current || indexAt(place.current) !== reported.current)) {
      swipedAt.current = Date.now()
      report(indexAt(place.current))
    }
    clearTimeout(rest.current)
    rest.current = setTimeout(() => onRest(), REST_MS)
  }

  function goTo(to: number) {
    isMovedByCode.current = true
    report(indexAt(to))
    scrollTo(to, true)
  }
  useImperativeHandle(ref, () => ({goTo: (index) => goTo(index + copies)}))

  useLayoutEffect(() => scrollTo(current + copies, false), [length, copies, count])
  useEffect(() => () => clearTimeout(rest.current), [])

  useClock(view, autoplay && count > 1, autoplayInterval, () => {
    // After a swipe the person gets time to look.
    if (isBetweenItems.current || Date.now() - swipedAt.current < autoplayInterval) return
    const next = reported.current + 1
    goTo(copies ? next + copies : next % count)
  })

  return (
    <ScrollView
      ref={view}
      horizontal={!vertical}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
      contentOffset={start}
      snapToInterval={length}
      disableIntervalMomentum
      decelerationRate="fast"
      style={[{width: sizes.width}, vertical ? {height: sizes.height, ...snapsDown} : snapsAcross]}
      contentContainerStyle={vertical ? {paddingVertical: room / 2} : {paddingHorizontal: room / 2}}
    >
      {Array.from({length: count + 2 * copies}, (_, at) => {
        const index = indexAt(at)
        const distance = Math.abs(index - current)
        const isInSight = Math.abs(at - copies - current) <= neighbours
        const isNext = Math.min(distance, copies ? count - distance : Infinity) <= neighbours + 1
        return (
          <Slide
            key={at}
            isNear={looksAhead ? isNext : isInSight}
            isDimmed={neighbours > 0 && index !== current}
            isCopy={at !== index + copies}
            style={{...sizes.item, ...stops}}
          >
            {items[index]}
          </Slide>
        )
      })}
    </ScrollView>
  )
}

// The browser doesn't know `snapToInterval`, and phones don't know these styles.
const snapsAcross = {scrollSnapType: 'x mandatory', overscrollBehaviorX: 'contain'} as ViewStyle
const snapsDown = {scrollSnapType: 'y mandatory'} as ViewStyle
const stops = {scrollSnapAlign: 'center', scrollSnapStop: 'always'} as ViewStyle
