import {memo} from 'react'
import {Icon} from '@/components/common/icon'
import type {IconProps, IconType} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import type {RouteName} from '@/constants/routes'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

interface Props {
  type: IconType
  label: string
  icon?: Omit<IconProps, 'type'>
  iconColor?: string
  onPress?: (() => void) | undefined
  /** The page that a press opens if there is no `onPress`, and its parameters. */
  linkParams?: [name: RouteName, params?: object]
}

/**
 * An icon that can be pressed. It takes no more room than the icon, but a press up to 11 points away counts too. It
 * redraws only when `onPress` changes, so a caller that changes the icon must pass a new function too.
 */
export const IconButton = memo(
  function IconButton({type, label, icon, iconColor, onPress, linkParams}: Props) {
    function press() {
      if (onPress) onPress()
      else if (linkParams) NavigationService.navigate(...linkParams)
    }
    return (
      <Touchable aria-label={label} style={styles.button} onPress={press}>
        <Icon type={type} {...icon} style={iconColor ? {color: iconColor} : styles.icon} />
      </Touchable>
    )
  },
  (before, now) => before.onPress === now.onPress,
)
