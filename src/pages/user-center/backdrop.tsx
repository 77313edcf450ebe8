import {memo} from 'react'
import {View} from 'react-native'
import {useFollowStatusBar} from '@/components/common/header/use-follow-status-bar'
import {NativeLinearGradient} from '@/kit/gradient'
import {LightStatusBar} from '@/kit/light-status-bar'
import {styles} from './style'

const MINT = ['#BCE6E1', '#DDF1EE', '#F7F7F7'] as const
const NIGHT = ['#1F2A2C', '#34403F'] as const

/** The background of the page's upper part. Paying members get a dark one with gold. */
export const Backdrop = memo(function Backdrop({isPaid}: {isPaid: boolean}) {
  useFollowStatusBar()
  return (
    <NativeLinearGradient colors={isPaid ? NIGHT : MINT} style={styles.backdrop}>
      {isPaid && <LightStatusBar />}
      <View style={[styles.disc, styles.largeDisc, isPaid && styles.goldDisc]} />
      <View style={[styles.disc, styles.smallDisc, isPaid && styles.goldDisc]} />
    </NativeLinearGradient>
  )
})

/** Covers the status bar with the same background, so that scrolled texts don't show behind the phone's clock. */
export const ClockGround = ({isPaid}: {isPaid: boolean}) => (
  <View style={styles.clockGround}>
    <Backdrop isPaid={isPaid} />
  </View>
)
