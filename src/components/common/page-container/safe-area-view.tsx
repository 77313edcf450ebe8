import type {Ref} from 'react'
import {View} from 'react-native'
import type {ViewInstance, ViewProps} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {styles} from './style'

export interface SafeAreaViewProps extends ViewProps {
  /** "never" removes the padding at an edge. By default only the lower edge has one. */
  forceInset?: {top?: string; bottom?: string} | null | undefined
  /** Turn this off to draw a strip in `bottomColor` behind the phone's navigation bar. */
  noBottom?: boolean
  bottomColor?: string
  ref?: Ref<ViewInstance>
}

export function SafeAreaView(props: SafeAreaViewProps) {
  const {forceInset, noBottom = true, bottomColor, style, children, ...rest} = props
  const {top = 'never', bottom = 'always'} = forceInset ?? {}
  const insets = useSafeAreaInsets()
  const padding = {
    paddingTop: top === 'never' ? 0 : insets.top,
    paddingBottom: bottom === 'never' ? 0 : insets.bottom,
  }
  return (
    <View {...rest} style={[styles.page, padding, style]}>
      {!noBottom && <View style={[styles.bottom, !!bottomColor && {backgroundColor: bottomColor}]} />}
      {children}
    </View>
  )
}
