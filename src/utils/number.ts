import roundDecimal from 'es-toolkit/compat/round'
import {WEIGHT_DECIMAL_PLACES} from '@/constants/settings'

export const roundQuantity = (quantity: number | string | null | undefined) =>
  roundDecimal(Number(quantity), WEIGHT_DECIMAL_PLACES) || 0

/** Ids are numbers in the backend's answers and texts in routes. */
export const isNumOrNumString = (value: unknown): value is number | string =>
  typeof value === 'number' || (typeof value === 'string' && value.trim() !== '' && !Number.isNaN(Number(value)))
