/*
 * Draws a coloured card with one large number, such as a balance, and an optional button beside
 * it. `of` picks the colours and the faint picture from `looks`, and the children follow below the
 * number within the same card.
 */
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {styles} from './style'

type Props = PropsWithChildren<{
  of: keyof typeof looks
  label: string
  /** A dash shows while the value is unknown. */
  value: number | undefined
  /**
   * Without it, the number stands alone in its line.
   */
  action?: {text: string; onPress: () => void} | undefined
}>

/**
 * The keys are the values that `of` accepts, so a new kind of card needs only an entry here. The
 * second colour ends the gradient and also colours the button's text.
 */
const looks = {
  points: {colors: ['#12887E', '#0A5D57'], icon: 'jifenshangcheng'},
  beans: {colors: ['#54801F', '#375C0E'], icon: 'jiankangdangan'},
  coins: {colors: ['#A8600F', '#7A3F05'], icon: 'money'},
} as const satisfies Record<string, {colors: [string, string]; icon: IconType}>

/**
 * Only null and undefined give a dash: a balance of 0 shows as 0.
 */
export function BalanceCard({of, label, value, action, children}: Props) {
  const {colors, icon} = looks[of]
  return (
    <GradientWrapper isDiagonal start={colors[0]} end={colors[1]} style={styles.card}>
      <Icon type={icon} size={112} color="rgba(255,255,255,.1)" style={styles.picture} />
      <View style={styles.line}>
        <View style={styles.words}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.value}>{value ?? '-'}</Text>
        </View>
        {!!action && (
          <Touchable style={styles.reach} onPress={() => action.onPress()}>
            <View style={styles.action}>
              <Text style={[styles.actionText, {color: colors[1]}]}>{action.text}</Text>
            </View>
          </Touchable>
        )}
      </View>
      {children}
    </GradientWrapper>
  )
}
