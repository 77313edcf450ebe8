import type {PropsWithChildren} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {Icon} from '@/components/common/icon'
import type {IconProps, IconType} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import type {RouteName} from '@/constants/routes'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

type LinkItemProps = PropsWithChildren<{
  /** The screen that a press opens, and what it is opened with. */
  to?: RouteName | ''
  query?: object | null
  icon?: IconType | null
  iconColor?: string
  iconSize?: IconProps['size']
  /** In place of `to`. It gets the props of the cell. */
  onPress?: ((cell: LinkItemProps) => void) | null
  style?: StyleProp<ViewStyle>
  /** For a cell without a text. */
  'aria-label'?: string
}>

/** A cell that leads on: an icon, and below it what it is called. Badges among its children are placed on the cell. */
export function LinkItem(props: LinkItemProps) {
  const {to, query, icon, iconColor = 'white', iconSize = 'md', onPress, style, children} = props
  const press = () => {
    if (onPress) onPress(props)
    else if (to) NavigationService.navigate(to, query ?? undefined)
  }
  return (
    <Touchable aria-label={props['aria-label']} style={[styles.cell, style]} onPress={press}>
      {icon && <Icon type={icon} size={iconSize} color={iconColor} />}
      {children}
    </Touchable>
  )
}
