import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'

type Props = PropsWithChildren<{
  /** Which of the four faces: that of a merchant's cards. 0 is the mall's own. */
  weight?: number | string | null | undefined
  style?: StyleProp<ViewStyle>
}>

/** What cards are printed on. */
export const CardGround = ({style, children}: Props) => <View style={style}>{children}</View>
