import {useState} from 'react'
import type {ComponentProps} from 'react'
import {WEIGHT_DECIMAL_PLACES} from '@/constants/settings'
import {KitStepper} from '@/kit/stepper'
import {stepDown, stepUp, toSellable} from './quantity'
import type {Rule} from './quantity'

interface Props extends Omit<ComponentProps<typeof KitStepper>, 'onChange' | keyof Rule>, Rule {
  onChange?: (quantity: number) => void
  /** The unit of goods sold by weight, which have three decimals. */
  behindUnit?: string
}

/** How much of an item. Only quantities that the item is sold in are reported. */
export function QuantityStepper(props: Props) {
  const {value, onChange, onBlur, behindUnit} = props
  const [isRepeated, setRepeated] = useState(false)

  const leave = (left: number | string) => {
    // Of 6 somebody made 5, which counts as 6 again. The field only follows a new value, so it gets the old as a text.
    const isBack = Number(left) !== Number(value) && toSellable(Number(left), props) === Number(value)
    if (isBack) setRepeated(!isRepeated)
    onBlur?.(left)
  }

  return (
    <KitStepper
      decimalPlaces={behindUnit ? WEIGHT_DECIMAL_PLACES : 0}
      inputStyle={{minWidth: behindUnit ? 42 : 32}}
      {...(behindUnit && {
        addValue: (quantity: number) => stepUp(quantity, props),
        subValue: (quantity: number) => stepDown(quantity, props),
      })}
      {...props}
      value={isRepeated ? `${value}` : value}
      onChange={(quantity) => onChange?.(toSellable(Number(quantity), props))}
      onBlur={leave}
    />
  )
}
