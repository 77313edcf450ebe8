import {memo} from 'react'
import {View} from 'react-native'
import {LightStatusBar} from '@/components/common/light-status-bar'
import {SafeTopInset} from '@/constants/settings'
import {NativeLinearGradient} from '@/kit/gradient'
import {styles} from './style'

const MINT = ['#BCE6E1', '#DDF1EE', '#F7F7F7'] as const
const NIGHT = ['#1F2A2C', '#34403F'] as const

/** Behind the upper part: mint, or for who pays for the membership night with gold. */
export const Backdrop = memo(function Backdrop({isPaid}: {isPaid: boolean}) {
  return (
    <NativeLinearGradient colors={isPaid ? NIGHT : MINT} style={styles.backdrop}>
      {isPaid && <LightStatusBar />}
      <View style={[styles.disc, styles.largeDisc, isPaid && styles.goldDisc]} />
      <View style={[styles.disc, styles.smallDisc, isPaid && styles.goldDisc]} />
    </NativeLinearGradient>
  )
})

/** The backdrop's upper end once more, above all that scrolls: else texts would pass below the phone's clock. */
export const ClockGround = ({isPaid}: {isPaid: boolean}) =>
  SafeTopInset > 0 && (
    <View style={styles.clockGround}>
      <Backdrop isPaid={isPaid} />
    </View>
  )
