import {View} from 'react-native'
import {Button} from '@/kit/button'
import type {ButtonProps} from '@/kit/button'
import {NativeLinearGradient} from '@/kit/gradient'
import {themes} from '@/utils/style'
import {getStops} from './stops'
import {styles} from './style'

interface Props extends ButtonProps {
  /** From left to right; a single one fills the button. The theme's unless given. */
  colors?: readonly string[]
  /** One for each colour, from 0 to 1. */
  locations?: readonly number[]
}

const OF_THEME = [themes.$primaryFill]
const OFF = [themes.$button_primary_disabled_fill]
const LEFT = {x: 0, y: 1}
const RIGHT = {x: 1, y: 1}

/** What a page wants most: submit, exchange, log in. `style` gives it its size. While it is `loading` it takes no press. */
export function GradientButton({colors = OF_THEME, locations, style, ...props}: Props) {
  const disabled = props.disabled || props.loading
  const button = (
    <Button capsule type="primary" activeStyle={styles.pressed} {...props} disabled={disabled} style={styles.button} />
  )
  const [first, second, ...others] = disabled ? OFF : colors
  if (!first || !second) return <View style={[styles.container, style, {backgroundColor: first}]}>{button}</View>
  return (
    <NativeLinearGradient
      colors={[first, second, ...others]}
      start={LEFT}
      end={RIGHT}
      locations={getStops(colors.length, locations)}
      style={[styles.container, style]}
    >
      {button}
    </NativeLinearGradient>
  )
}
