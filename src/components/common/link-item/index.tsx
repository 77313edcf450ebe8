import type {PropsWithChildren} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {Icon} from '@/components/common/icon'
import type {IconProps, IconType} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import type {RouteName} from '@/constants/routes'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

type LinkItemProps = PropsWithChildren<{
  to?: RouteName | ''
  query?: object | null
  icon?: IconType | null
  iconColor?: string
  iconSize?: IconProps['size']
  /** Called instead of opening `to`. It gets the cell's props. */
  onPress?: ((cell: LinkItemProps) => void) | null
  style?: StyleProp<ViewStyle>
  'aria-label'?: string
}>

/** An icon with a text below it that opens a page. Children such as badges can be placed over the cell. */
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
