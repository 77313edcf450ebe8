/*
 * Draws the fee rows and the sum of a bill. Deductions get their minus sign here, because a `Fee`
 * only flags them.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {InfoRow} from '@/components/common/info-row'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatPrice} from '@/utils/price'
import {styles} from '../style'
import type {Fee} from './fees'

/**
 * The label serves as key, so one list can't hold the same label twice.
 */
export const FeeRows = ({fees}: {fees: Fee[]}) =>
  fees.map(({label, amount, isDeduction}) => (
    <InfoRow key={label} label={t(label)} value={formatPrice({price: isDeduction ? -amount : amount})} />
  ))

export const Sum = ({label, children}: {label: string; children: ReactNode}) => (
  <View style={styles.sum}>
    <Text style={styles.sumLabel}>{label}: </Text>
    {children}
  </View>
)
