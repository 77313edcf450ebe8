import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {Icon} from '@/components/common/icon'
import {NativeLinearGradient} from '@/kit/gradient'
import {styles} from './style'

type Props = PropsWithChildren<{
  /** Chooses one of four colours, each for a group of merchants. 0 is the mall's own. */
  weight?: number | string | null | undefined
  style?: StyleProp<ViewStyle>
}>

type Colours = readonly [string, string, string]

/** Each gradient runs from the lower left to the upper right. White text is readable on all of its colours. */
const MALL: Colours = ['#0F5C33', '#2B8233', '#338538']
const faces: Record<string, Colours | undefined> = {
  0: MALL,
  1: ['#043A66', '#0064A8', '#0071BE'],
  2: ['#05483F', '#0E7A45', '#12843F'],
  3: ['#8A3D08', '#B45F06', '#B85C00'],
}

const LOWER_LEFT = {x: 0, y: 1}
const UPPER_RIGHT = {x: 1, y: 0}
const STOPS = [0, 0.6, 1]

export const CardGround = ({weight, style, children}: Props) => (
  <NativeLinearGradient
    colors={faces[String(weight)] ?? MALL}
    start={LOWER_LEFT}
    end={UPPER_RIGHT}
    locations={STOPS}
    style={[styles.ground, style]}
  >
    <View style={styles.largeDisc} />
    <View style={styles.smallDisc} />
    <Icon type="member" size={168} color="rgba(255,255,255,.12)" style={styles.crown} />
    {children}
  </NativeLinearGradient>
)
