import {useRef, useState} from 'react'
import {View} from 'react-native'
import {postApiTradeCartUpdateQuantity} from '@/api/trade/cart'
import type {CartLine} from '@/api/trade/cart'
import {useCartActions} from '@/components/cart/context'
import {QuantityStepper} from '@/components/common/quantity-stepper'
import {WEIGHT_DECIMAL_PLACES} from '@/constants/settings'
import {useDebouncedAction} from '@/hooks/use-debounced-action'
import {nameOf} from './labels'
import {isWeighed, limitOf, quantityOf, quantityToAsk, stepOf} from './quantity'
import {styles} from './style'

/** Of quick presses only the last one is sent. */
const PRESSES_MS = 300

/** A thumb may miss "+" as far as the line's edge. Beyond it, a browser would scroll the line to show all of the button. */
const WITHIN_THE_LINE = {addButton: {paddingRight: 20, marginRight: -20}} as const

/** How much of a line the buyer wants. The field shows that at once, and what the backend holds once it has answered. */
export function QuantityField({line}: {line: CartLine}) {
  const {change} = useCartActions()
  const held = quantityOf(line)
  // From the press to the backend's answer.
  const [wanted, setWanted] = useState<number>()
  const presses = useRef(0)
  const underWay = useRef(0)
  const beforeTyping = useRef(held)

  const askLater = useDebouncedAction(async (quantity: number) => {
    const press = presses.current
    const skuQty = quantityToAsk(quantity, line)
    if (skuQty !== undefined && (skuQty !== held || underWay.current)) {
      setWanted(skuQty)
      underWay.current++
      await change((common) => postApiTradeCartUpdateQuantity({...common, cartLines: [{skuQty, id: line.id}]}))
      underWay.current--
    }
    if (press === presses.current) setWanted(undefined)
  }, PRESSES_MS)

  const want = (quantity: number) => {
    presses.current++
    setWanted(quantity)
    askLater(quantity)
  }
  const limit = limitOf(line)
  return (
    <View style={styles.stepper}>
      <QuantityStepper
        aria-label={nameOf(line)}
        value={wanted ?? held}
        step={stepOf(line)}
        min={Math.min(line.minLimitQty || stepOf(line), held)}
        max={Math.min(Math.max(limit, held), Number.MAX_SAFE_INTEGER)}
        disabled={!limit}
        behindUnit={(isWeighed(line) && line.sku?.marketingUnit) || undefined}
        decimalPlaces={WEIGHT_DECIMAL_PLACES} // a typed 1.5 becomes 2, as the next whole step
        inputStyle={styles.quantity}
        styles={WITHIN_THE_LINE}
        onChange={want}
        onFocus={() => {
          beforeTyping.current = wanted ?? held
        }}
        onBlur={(_, typed) => {
          // Left empty, the line keeps what it had. Of a 25 that was deleted, the 2 has already been reported.
          if (!Number(typed)) want(beforeTyping.current)
        }}
      />
    </View>
  )
}
