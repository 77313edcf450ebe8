import {Decimal} from 'decimal.js'

// Prices and quantities as people count them: 0.1 and 0.2 make 0.3.

/** Texts come from fields and from the backend. What is no number makes the result NaN; nothing counts as 0. */
type Operand = number | string | null

const decimal = (operand: Operand) => new Decimal(Number(operand))

export const add = (a: Operand, b: Operand) => decimal(a).plus(decimal(b)).toNumber()
export const subtract = (a: Operand, b: Operand) => decimal(a).minus(decimal(b)).toNumber()
export const multiply = (a: Operand, b: Operand) => decimal(a).times(decimal(b)).toNumber()
export const divide = (a: Operand, b: Operand) => decimal(a).div(decimal(b)).toNumber()
