import type {IntlShape} from 'react-intl'

export interface PriceOptions {
  price: number | string
  /** The divisor: 100 for amounts in cents. */
  percent?: number
  /** Digits behind the point, 2 if absent. */
  decimal?: number
  /** Leaves out zeros at the end. */
  isSimple?: boolean
  needComma?: boolean
}

export interface Intl extends IntlShape {
  /** The sign in front of amounts. */
  getCurrency(): string
  formatPriceNumber(options: PriceOptions & {isPrefix?: boolean}): string
}
