import {Decimal} from 'decimal.js'

// Exact decimal arithmetic for prices and quantities: 0.1 plus 0.2 is 0.3.

/** Fields and the backend give texts. A text that is no number makes the result NaN; null counts as 0. */
type Operand = number | string | null

const decimal = (operand: Operand) => new Decimal(Number(operand))

export const add = (a: Operand, b: Operand) => decimal(a).plus(decimal(b)).toNumber()
export const subtract = (a: Operand, b: Operand) => decimal(a).minus(decimal(b)).toNumber()
export const multiply = (a: Operand, b: Operand) => decimal(a).times(decimal(b)).toNumber()
export const divide = (a: Operand, b: Operand) => decimal(a).div(decimal(b)).toNumber()
