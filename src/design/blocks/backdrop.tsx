/*
 * Lays a widget's content over the picture or colour that its settings choose.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {CommonImageBackground} from '@/components/common/image'
import type {Picture} from '@/design/engine/types'

export interface BackdropSettings {
  bgSelBtn?: string
  bgImg?: Picture
  bgColor?: string
}

interface Props extends BackdropSettings {
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

export function Backdrop({bgSelBtn, bgImg, bgColor, style, children}: Props) {
  // A chosen picture without an address falls through to a plain view, which then has no colour
  // either.
  if (bgSelBtn === 'bgImg' && bgImg?.src) {
    return (
      <CommonImageBackground source={{uri: bgImg.src}} style={[clipped, style]}>
        {children}
      </CommonImageBackground>
    )
  }
  // The caller's style comes last, so its own background wins.
  return <View style={[bgSelBtn === 'bgColor' && {backgroundColor: bgColor}, style]}>{children}</View>
}

/**
 * Cuts the picture off at rounded corners.
 */
const clipped = {overflow: 'hidden'} as const
