import type {Ref} from 'react'
import {ScrollView} from 'react-native'
import type {ScrollViewInstance, ScrollViewProps} from 'react-native'

/** Content that scrolls sideways. It takes the first press also while the keyboard is open. */
export const SideScroller = (props: Omit<ScrollViewProps, 'ref'> & {ref?: Ref<ScrollViewInstance>}) => (
  <ScrollView horizontal keyboardShouldPersistTaps="handled" showsHorizontalScrollIndicator={false} {...props} />
)
