import type {Ref} from 'react'
import {View} from 'react-native'
import type {ViewProps} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {styles} from './style'

export interface SafeAreaViewProps extends ViewProps {
  /** "never" leaves an edge without padding. By default only the lower edge has one. */
  forceInset?: {top?: string; bottom?: string} | null | undefined
  /** Off, a strip in `bottomColor` lies behind the lower edge. */
  noBottom?: boolean
  bottomColor?: string
  ref?: Ref<View>
}

/** Keeps a page clear of the phone's own bars. */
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
