import {useImperativeHandle, useLayoutEffect, useRef, useState} from 'react'
import type {Ref} from 'react'
import {ScrollView, View} from 'react-native'
import type {ScrollViewInstance, ScrollViewProps, ViewInstance} from 'react-native'
import {showField, useKeyboard} from './keyboard'
import {ScrollerContext} from './spots'
import {styles} from './style'

export interface KeyboardScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollViewInstance>
}

/**
 * A scroll view for pages with fields. While the keyboard is open, it ends above the keyboard and scrolls to the field
 * in use. Sheets and dialogs do this by themselves.
 */
export function KeyboardScrollView({ref, style, ...props}: KeyboardScrollViewProps) {
  const frame = useRef<ViewInstance>(null)
  const scroller = useRef<ScrollViewInstance>(null)
  useImperativeHandle(ref, () => scroller.current!, [])
  const keyboard = useKeyboard()
  const [overlap, setOverlap] = useState(0)
  useLayoutEffect(() => {
    setOverlap(keyboard ? Math.max(0, frame.current!.getBoundingClientRect().bottom - keyboard.top) : 0)
  }, [keyboard])
  useLayoutEffect(() => {
    if (keyboard) showField(scroller.current)
  }, [keyboard, overlap])
  return (
    <View ref={frame} style={[styles.fill, style]}>
      <ScrollerContext value={scroller}>
        <ScrollView keyboardShouldPersistTaps="handled" {...props} ref={scroller} style={{marginBottom: overlap}} />
      </ScrollerContext>
    </View>
  )
}
