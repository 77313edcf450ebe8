/*
 * Shows children in a slider and adds dots and arrows. Carousel owns the selected index and the
 * measured width; getSizes turns the width into sizes, and Slider does the scrolling. An arrow
 * calls goTo on the slider's handle, the slider reports the new index through onChange, and the
 * new state updates the dots and arrows. Swipes and autoplay report in the same way.
 */
import {Children, useEffect, useRef, useState} from 'react'
import type {ReactNode} from 'react'
import {Pressable, useWindowDimensions, View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {KitIcon} from '@/kit/icon'
import {getComponentLocale} from '@/kit/locale'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {Dots} from './dots'
import type {DotsInfo} from './dots'
import {getSizes} from './sizes'
import type {Measures} from './sizes'
import {Slider} from './slider'
import type {SliderHandle, SliderProps} from './slider'
import {styles as sheet} from './style'

export type CarouselProps = Measures &
  Pick<SliderProps, 'infinite' | 'loopClonesPerSide' | 'autoplay' | 'autoplayInterval'> & {
    children?: ReactNode
    /** Later changes are ignored. */
    selectedIndex?: number
    afterChange?: (index: number) => void
    /** The width until the carousel is measured, so that nothing jumps. By default this is the screen's width. */
    expectedWidth?: number
    dots?: boolean | null
    dotStyle?: StyleProp<ViewStyle>
    dotActiveStyle?: StyleProp<ViewStyle>
    /**
     * Takes the place of the standard dots, but is called only while dots is set. A falsy result
     * brings the standard dots back.
     */
    pagination?: (info: DotsInfo) => ReactNode
    arrows?: boolean
    styles?: StyleOverrides<typeof sheet>
  }

export function Carousel({
  children,
  selectedIndex = 0,
  afterChange,
  expectedWidth,
  dots,
  arrows,
  pagination,
  ...props
}: CarouselProps) {
  const {dotStyle, dotActiveStyle, styles: overrides, vertical = false, style, ...others} = props
  // toArray drops null and booleans, so conditional children don't leave blank slides.
  const items = Children.toArray(children)
  const count = items.length
  const [index, setIndex] = useState(selectedIndex)
  // The list can shrink below the stored index: index 4 of 3 items becomes 2. The outer max gives
  // 0 for an empty list, where count - 1 is -1.
  const current = Math.max(0, Math.min(index, count - 1))
  const slider = useRef<SliderHandle>(null)
  const texts = getComponentLocale({}, 'Carousel')

  useEffect(() => {
    if (!count) console.warn('You are supposed to add children inside Carousel')
  }, [count])

  const {width: windowWidth} = useWindowDimensions()
  const [ownWidth, setOwnWidth] = useState(expectedWidth ?? windowWidth)
  const sizes = getSizes({...others, vertical, style}, ownWidth)

  const styles = themed(sheet, overrides)
  const info = {vertical, current, count, dotStyle, dotActiveStyle, styles}
  // The slider calls this when the index differs from the last one it reported, so afterChange
  // doesn't repeat for the same item.
  const change = (next: number) => {
    setIndex(next)
    afterChange?.(next)
  }
  // A target outside the list gives false, which React doesn't draw, so the arrows end at the
  // first and last item even when infinite is set.
  const arrow = (side: 'prev' | 'next', to: number) =>
    to >= 0 &&
    to < count && (
      <Pressable
        testID={`carousel-${side}-arrow`}
        role="button"
        aria-label={texts[side]}
        style={({pressed}) => [styles[side], pressed && {opacity: 0.8}]}
        onPress={() => slider.current?.goTo(to)}
      >
        <View style={styles.arrow}>
          <KitIcon name={side === 'prev' ? 'left' : 'right'} size={24} color="red" />
        </View>
      </Pressable>
    )

  // The wrapper's width and height override the caller's style, so a smaller style.width narrows
  // the slider but not the wrapper.
  return (
    <View
      testID="carousel-wrapper"
      style={[style, {width: '100%', height: sizes.height ?? 'auto', overflow: 'hidden'}]}
      // In the browser a page that is covered measures a width of 0.
      onLayout={({nativeEvent: {layout}}) => layout.width && setOwnWidth(layout.width)}
    >
      {!!count && <Slider {...others} {...{sizes, vertical, current, items}} ref={slider} onChange={change} />}
      {!!count && dots && (pagination?.(info) || <Dots {...info} />)}
      {arrows && arrow('prev', current - 1)}
      {arrows && arrow('next', current + 1)}
    </View>
  )
}
