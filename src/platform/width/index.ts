import type {LayoutChangeEvent} from 'react-native'

/** Props for a view or text. They tell its width once it is drawn, and after each change. */
export const withWidth = (tell: (width: number) => void) => ({
  onLayout: ({nativeEvent}: LayoutChangeEvent) => tell(nativeEvent.layout.width),
})
