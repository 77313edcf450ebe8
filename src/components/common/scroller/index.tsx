/*
 * Ties a scroll view to one `Sight`, which hears of each reported offset and layout change and
 * passes it on to its watchers. Children get that object through `SightContext`, and the scroll
 * view's ref through `ScrollerContext`.
 */
import {useImperativeHandle, useLayoutEffect, useState} from 'react'
import type {Ref} from 'react'
import {ScrollView, View} from 'react-native'
import type {ScrollViewInstance, ScrollViewProps} from 'react-native'
import {showField, useKeyboard} from '@/kit/keyboard-scroll-view/keyboard'
import {ScrollerContext} from '@/kit/keyboard-scroll-view/spots'
import {Sight, SightContext} from './sight'

interface Props extends Omit<ScrollViewProps, 'horizontal' | 'stickyHeaderIndices' | 'onContentSizeChange'> {
  ref?: Ref<ScrollViewInstance>
}

/** Scrolls a page with several lists, and tells them which part of it is on the screen. */
export function Scroller({ref, children, contentContainerStyle, onScroll, onLayout, ...props}: Props) {
  const [sight] = useState(() => new Sight())
  // The scroll view's own ref belongs to `sight`, so the caller's ref is filled from it and both
  // hold the same instance.
  useImperativeHandle(ref, () => sight.scroller.current!, [sight])
  const keyboard = useKeyboard()
  useLayoutEffect(() => {
    if (keyboard) showField(sight.scroller.current)
  }, [keyboard, sight])
  // `props` come first, so that the values set below them win. The caller's
  // `contentContainerStyle` goes to the inner view, against which positions are measured.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...props}
      ref={sight.scroller}
      contentContainerStyle={grow}
      scrollEventThrottle={50}
      onScroll={(event) => {
        sight.scrollTo(event.nativeEvent.contentOffset.y)
        onScroll?.(event)
      }}
      onLayout={(event) => {
        const {height} = event.nativeEvent.layout
        // A height of 0 is passed over, because `reach` and `foresight` are multiples of the
        // height and would become 0 too.
        if (height > 0) sight.shift(height)
        onLayout?.(event)
      }}
    >
      <View ref={sight.setContent} style={[grow, contentContainerStyle]} onLayout={() => sight.shift()}>
        <ScrollerContext value={sight.scroller}>
          <SightContext value={sight}>{children}</SightContext>
        </ScrollerContext>
      </View>
    </ScrollView>
  )
}

const grow = {flexGrow: 1}
