import type {PropsWithChildren, ReactNode} from 'react'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {NavigationService} from '@/services/navigation'
import type {PlainRoute} from '@/services/navigation/types'
import {styles} from './style'

interface Props {
  /** What the row is called. */
  children: string
  icon?: ReactNode
  /** At the right, before the arrow. */
  extra?: ReactNode
  /** The row leads there. */
  to?: PlainRoute
  /** In place of `to`. */
  onPress?: () => void
}

/** A row of the settings. It stands in a `SectionGroup`. */
export const SectionItem = ({children, icon, extra, to, onPress}: Props) => (
  <InfoRow
    label={children}
    icon={icon}
    value={extra}
    style={styles.row}
    onPress={to ? () => NavigationService.navigate(to) : onPress}
  />
)

export const SectionGroup = ({children}: PropsWithChildren) => <Section style={styles.group}>{children}</Section>
