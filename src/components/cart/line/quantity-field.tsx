import {useRef, useState} from 'react'
import {View} from 'react-native'
import {postApiTradeCartUpdateQuantity} from '@/api/trade/cart'
import type {CartLine} from '@/api/trade/cart'
import {useCartActions} from '@/components/cart/context'
import {QuantityStepper} from '@/components/common/quantity-stepper'
import {WEIGHT_DECIMAL_PLACES} from '@/constants/settings'
import {useDebouncedAction} from '@/hooks/use-debounced-action'
import {cartLineNameOf} from './labels'
import {isWeighed, limitOf, quantityOf, quantityToAsk, stepOf} from './quantity'
import {styles} from './style'

/** Presses that follow each other within this time are sent as one change. */
const PRESSES_MS = 300

/**
 * The area of "+" ends at the line's edge. Otherwise a browser would scroll the line sideways to show all of the
 * button.
 */
const WITHIN_THE_LINE = {addButton: {paddingRight: 20, marginRight: -20}} as const

export function QuantityField({line}: {line: CartLine}) {
  const {change} = useCartActions()
  const held = quantityOf(line)
  // The quantity that the buyer wants, until it is sent.
  const [wanted, setWanted] = useState<number>()
  const beforeTyping = useRef(held)

  const sendLater = useDebouncedAction((quantity: number) => {
    setWanted(undefined)
    const {id} = line
    const skuQty = quantityToAsk(quantity, line)
    if (skuQty === undefined || skuQty === held) return
    change({
      name: `quantity ${id}`,
      lines: [{id, skuQty}],
      request: (common, cartLines) => postApiTradeCartUpdateQuantity({...common, cartLines}),
    })
  }, PRESSES_MS)

  const want = (quantity: number) => {
    setWanted(quantity)
    sendLater(quantity)
  }
  const limit = limitOf(line)
  return (
    <View style={styles.stepper}>
      <QuantityStepper
        aria-label={cartLineNameOf(line)}
        value={wanted ?? held}
        step={stepOf(line)}
        min={Math.min(line.minLimitQty || stepOf(line), held)}
        max={Math.min(Math.max(limit, held), Number.MAX_SAFE_INTEGER)}
        disabled={!limit}
        behindUnit={isWeighed(line) ? (line.sku?.marketingUnit ?? '') : undefined}
        // The decimal places let a buyer type 1.5, which is then rounded up to the next step, 2.
        decimalPlaces={WEIGHT_DECIMAL_PLACES}
        inputStyle={styles.quantity}
        styles={WITHIN_THE_LINE}
        onChange={want}
        onFocus={() => {
          beforeTyping.current = wanted ?? held
        }}
        onBlur={(_, typed) => {
          // An empty field gets its old quantity back. While a 25 is deleted, the stepper has already reported a 2.
          if (!Number(typed)) want(beforeTyping.current)
        }}
      />
    </View>
  )
}
