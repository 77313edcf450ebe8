import {memo} from 'react'
import {Icon} from '@/components/common/icon'
import type {IconProps, IconType} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import type {RouteName} from '@/constants/routes'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

interface Props {
  type: IconType
  /** What it does, for screen readers. */
  label: string
  /** Size and whatever else the icon takes. */
  icon?: Omit<IconProps, 'type'>
  iconColor?: string
  onPress?: (() => void) | undefined
  /** The screen that a press opens where there is no `onPress`, and its parameters. */
  linkParams?: [name: RouteName, params?: object]
}

/**
 * An icon alone that can be pressed. Its place is as large as the icon; a thumb hits it from 11 points away.
 * It is drawn anew only for another `onPress`: who changes its icon hands over a new function too.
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
