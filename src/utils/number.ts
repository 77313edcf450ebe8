import roundDecimal from 'es-toolkit/compat/round'
import {WEIGHT_DECIMAL_PLACES} from '@/constants/settings'

/** The quantity of goods sold by weight, with at most three decimals. What is no number counts as 0. */
export const roundQuantity = (quantity: number | string | null | undefined) =>
  roundDecimal(Number(quantity), WEIGHT_DECIMAL_PLACES) || 0

/** For ids, which the backend sends as numbers and routes as texts. */
export const isNumOrNumString = (value: unknown): value is number | string =>
  typeof value === 'number' || (typeof value === 'string' && value.trim() !== '' && !Number.isNaN(Number(value)))
