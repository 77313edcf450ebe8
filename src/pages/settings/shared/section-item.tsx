/*
 * Provides the rows of the settings pages and the group that frames them. A row passes its props
 * on to `InfoRow` under other names and turns a route into a press handler.
 */
import type {PropsWithChildren, ReactNode} from 'react'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {NavigationService} from '@/services/navigation'
import type {PlainRoute} from '@/services/navigation/types'
import {styles} from './style'

interface Props {
  children: string
  icon?: ReactNode
  extra?: ReactNode
  /** Says in grey what a press does. */
  action?: string
  /**
   * Opened without parameters. If `onPress` is given as well, it is ignored.
   */
  to?: PlainRoute
  /** Called if there is no `to`. */
  onPress?: () => void
}

export const SectionItem = ({children, icon, extra, action, to, onPress}: Props) => (
  <InfoRow
    label={children}
    icon={icon}
    value={extra}
    placeholder={action}
    style={styles.row}
    onPress={to ? () => NavigationService.navigate(to) : onPress}
  />
)

export const SectionGroup = ({children}: PropsWithChildren) => <Section style={styles.group}>{children}</Section>
