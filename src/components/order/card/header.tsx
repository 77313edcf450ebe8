import type {ReactNode} from 'react'
import {View} from 'react-native'
import {Text} from '@/kit/text'
import {TextOrElement} from '@/kit/text/text-or-element'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {styles} from './header-style'

interface Props {
  title: ReactNode
  /** At the right: a `StatusLabel`. */
  status?: ReactNode
}

/** Begins the card of an order or a parcel. */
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
  /** What it is called. Without a name it reads "unknown". */
  label: MessageId | '' | undefined
}

/** The state of an order or a parcel, in its colour. */
export const StatusLabel = ({status, label}: StatusProps) => (
  <Text style={[styles.status, status === 'CLOSED' && styles.closed, status === 'COMPLETE' && styles.complete]}>
    {t(label || 'common.helper.orderUnknownStatus')}
  </Text>
)
