/*
 * Draws the top row of a card, with a title at the left and usually a state at the right.
 * `CardHeader` takes the state as a finished element, so the caller decides whether to use
 * `StatusLabel`.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {Text} from '@/kit/text'
import {TextOrElement} from '@/kit/text/text-or-element'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {styles} from './header-style'

interface Props {
  title: ReactNode
  /** Shown at the right, usually a `StatusLabel`. */
  status?: ReactNode
}

export const CardHeader = ({title, status}: Props) => (
  <View style={styles.header}>
    <View style={styles.titleBox}>
      <TextOrElement content={title} role="heading" numberOfLines={1} style={styles.title} />
    </View>
    {status}
  </View>
)

interface StatusProps {
  status: string | null | undefined
  /** Without a label the state is called "unknown". */
  label: MessageId | '' | undefined
}

/**
 * `status` only picks the colour: closed and complete orders have their own, and other states keep
 * the amber of the basic style. The words come from `label` alone.
 */
export const StatusLabel = ({status, label}: StatusProps) => (
  <Text style={[styles.status, status === 'CLOSED' && styles.closed, status === 'COMPLETE' && styles.complete]}>
    {t(label || 'common.helper.orderUnknownStatus')}
  </Text>
)
