import {useRef, useState} from 'react'
import type {ComponentProps} from 'react'
import {WEIGHT_DECIMAL_PLACES} from '@/constants/settings'
import {KitStepper} from '@/kit/stepper'
import {stepDown, stepUp, toSellable} from './quantity'
import type {Rule} from './quantity'

interface Props extends Omit<ComponentProps<typeof KitStepper>, 'onChange' | keyof Rule>, Rule {
  onChange?: (quantity: number) => void
  /** Only goods that are sold by weight have a unit, which may be empty. Their quantities have three decimals. */
  behindUnit?: string
}

/**
 * A stepper that reports only quantities in which the item is sold. If it is sold in threes, 5 becomes 6. While the
 * user types, the field shows the typed text. This ends when the field loses the focus, or when `value` changes.
 */
export function QuantityStepper(props: Props) {
  const {value, onChange, onBlur, behindUnit} = props
  const isWeighed = behindUnit !== undefined
  const [typed, setTyped] = useState<{text: string; quantity: number}>()
  const [isText, setText] = useState(false)

  const held = isText ? `${value}` : value
  const shown = typed && typed.quantity === Number(value) ? typed.text : held

  const beforeTyping = useRef(0)
  const change = (count: number | string) => {
    if (!typed) beforeTyping.current = Number(value)
    // An empty field is about to get another number, and a 0 may become 0.5, so neither of them counts yet.
    const isUnfinished = count === '' || (!Number(count) && !!props.min)
    const quantity = isUnfinished ? beforeTyping.current : toSellable(Number(count), props)
    setTyped(typeof count === 'string' ? {text: count, quantity} : undefined)
    onChange?.(quantity)
  }
  const leave = (left: number | string, text: number | string) => {
    setTyped(undefined)
    // The field must show the real quantity in place of the typed text. But the kit's stepper only follows a changed
    // `value`, so the same quantity is passed as a text one time, and as a number the next.
    setText(typeof shown === 'number')
    onBlur?.(left, text)
  }

  return (
    <KitStepper
      isDecimal={isWeighed}
      decimalPlaces={isWeighed ? WEIGHT_DECIMAL_PLACES : 0}
      inputStyle={{minWidth: isWeighed ? 42 : 32}}
      {...(isWeighed && {
        addValue: (quantity: number) => stepUp(quantity, props),
        subValue: (quantity: number) => stepDown(quantity, props),
      })}
      {...props}
      value={shown}
      onChange={change}
      onBlur={leave}
    />
  )
}
