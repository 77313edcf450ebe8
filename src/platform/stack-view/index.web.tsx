import type {ComponentProps} from 'react'
import {StyleSheet, View} from 'react-native'
import type {ViewStyle} from 'react-native'
import type {StackView as NativeView} from '.'

const covered = {contentVisibility: 'hidden'} as ViewStyle

/**
 * The library's own takes a covered page out of the layout. Without a size, the page's lists would take all that has
 * come for the end and load page after page, and on the return they would stand at their top.
 */
export const StackView = ({state, descriptors}: ComponentProps<typeof NativeView>) =>
  state.routes.map(({key}, index) => {
    const isCovered = index < state.index
    return (
      <View key={key} aria-hidden={isCovered} style={[StyleSheet.absoluteFill, isCovered && covered]}>
        {descriptors[key]!.render()}
      </View>
    )
  })
