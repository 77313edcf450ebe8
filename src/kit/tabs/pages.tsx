/*
 * Shows the page of the selected tab in one of two ways. `Pages` renders them all and hides the
 * others, while `SwipeablePages` lays them out in a paging scroll view. There, a change of
 * `current` moves the scroll position, and a swipe that ends on a page is reported back through
 * `onSwipe`.
 */
import {Activity, useLayoutEffect, useRef, useState} from 'react'
import type {ReactNode} from 'react'
import {ScrollView, View} from 'react-native'
import type {ScrollViewInstance, ScrollViewProps} from 'react-native'
import type {styles as sheet} from './style'

interface PagesProps {
  pages: ReactNode[]
  current: number
  styles: typeof sheet
  /**
   * Only vertical tabs set this. It also makes the pages scroll downwards instead of sideways.
   */
  height: number | undefined
}

/** The hidden pages keep their state. */
export const Pages = ({pages, current, styles, height}: PagesProps) =>
  pages.map((page, index) => (
    <Activity key={index} mode={index === current ? 'visible' : 'hidden'}>
      <View role="tabpanel" style={[styles.page, {height}]}>
        {page}
      </View>
    </Activity>
  ))

interface SwipeablePagesProps extends PagesProps {
  /**
   * This can be called several times for one page, so the receiver has to ignore the page that is
   * already selected.
   */
  onSwipe: (index: number) => void
  scrollViewProps: ScrollViewProps | undefined
}

export function SwipeablePages({pages, current, styles, height, onSwipe, scrollViewProps}: SwipeablePagesProps) {
  const [width, setWidth] = useState(0)
  const pager = useRef<ScrollViewInstance>(null)
  const length = height ?? width
  const showCurrent = () => {
    const offset = length * current
    // An animated scroll would pass the pages between, and `onScroll` could take one of them for
    // the end of a swipe.
    pager.current?.scrollTo({...(height ? {y: offset} : {x: offset}), animated: false})
  }
  useLayoutEffect(showCurrent, [length, current])

  return (
    <ScrollView
      {...scrollViewProps}
      ref={pager}
      testID="tabs-pages"
      horizontal={!height}
      pagingEnabled
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      style={[styles.page, {height}]}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
      onContentSizeChange={showCurrent}
      onScroll={({nativeEvent: {contentOffset}}) => {
        // At a width of 375, an offset of 300 gives 0.8. The nearest page is 1, but it is still 75
        // pixels away, so nothing is reported. Before the first layout the length is 0, the
        // distance is NaN and the test below fails.
        const page = (height ? contentOffset.y : contentOffset.x) / length
        const nearest = Math.round(page)
        // The swipe is over once the page has come to rest. The browser has no event for that.
        if (Math.abs(page - nearest) * length < 1) onSwipe(nearest)
      }}
    >
      {pages.map((page, index) => (
        <View key={index} role="tabpanel" aria-hidden={index !== current} style={{width: width || '100%', height}}>
          {page}
        </View>
      ))}
    </ScrollView>
  )
}
