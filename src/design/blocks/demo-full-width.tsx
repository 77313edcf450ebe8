import type {PropsWithChildren} from 'react'
import {View} from 'react-native'

/** A widget that is as wide as the screen takes the gallery's padding too. */
export const FullWidth = ({children}: PropsWithChildren) => <View style={{marginHorizontal: -12}}>{children}</View>
