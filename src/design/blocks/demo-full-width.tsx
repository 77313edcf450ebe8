import type {PropsWithChildren} from 'react'
import {View} from 'react-native'

/** Takes the gallery's padding away from widgets that are as wide as the screen. */
export const FullWidth = ({children}: PropsWithChildren) => <View style={{marginHorizontal: -12}}>{children}</View>
