import {useRef, useState} from 'react'
import {KeyboardAvoidingView, ScrollView, View} from 'react-native'
import type {ScrollViewProps} from 'react-native'
import {isAndroid} from '@/kit/platform'
import {styles} from './style'

/**
 * A scroll view for pages with fields. It gets shorter when the keyboard opens, so the keyboard never covers the field
 * in use. Sheets and dialogs do this by themselves.
 */
export function KeyboardScrollView({style, ...props}: ScrollViewProps) {
  const frame = useRef<View>(null)
  const [top, setTop] = useState(0)
  return (
    <View
      ref={frame}
      style={[styles.fill, style]}
      onLayout={() => frame.current?.measureInWindow((_x, y) => setTop(y))}
    >
      {/* An iPhone's scroll view makes room for the keyboard by itself. */}
      <KeyboardAvoidingView behavior="padding" enabled={isAndroid} keyboardVerticalOffset={top} style={styles.fill}>
        <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" {...props} />
      </KeyboardAvoidingView>
    </View>
  )
}
