import {useRef, useState} from 'react'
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

/**
 * How much of an item. Only quantities that the item is sold in are reported: of 5 it makes 6 if they come in threes. The
 * field shows what is being typed until it is left, or until `value` says something else.
 */
export function QuantityStepper(props: Props) {
  const {value, onChange, onBlur, behindUnit} = props
  const [typed, setTyped] = useState<{text: string; quantity: number}>()
  const [isText, setText] = useState(false)

  const held = isText ? `${value}` : value
  const shown = typed && typed.quantity === Number(value) ? typed.text : held

  const beforeTyping = useRef(0)
  const change = (count: number | string) => {
    if (!typed) beforeTyping.current = Number(value)
    // An empty field is about to get another number, and a 0 may become 0.5: until then nothing has changed.
    const isUnfinished = count === '' || (!Number(count) && !!props.min)
    const quantity = isUnfinished ? beforeTyping.current : toSellable(Number(count), props)
    setTyped(typeof count === 'string' ? {text: count, quantity} : undefined)
    onChange?.(quantity)
  }
  const leave = (left: number | string, text: number | string) => {
    setTyped(undefined)
    // Whatever was typed, the field now shows what is bought. It only follows a new value, so it gets the same one in turn
    // as a text and as a number.
    setText(typeof shown === 'number')
    onBlur?.(left, text)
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
      value={shown}
      onChange={change}
      onBlur={leave}
    />
  )
}
