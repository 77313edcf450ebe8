/*
 * Builds the table of tab icons, each drawn from a Phosphor name by one of three helpers that fix
 * its colours.
 */
import {duotone, mark} from './draw'

const coloured = (name: string) => duotone(name, '#9FDDD6', '#3C4A4A')
const quiet = (name: string) => [{d: mark(name), fill: '#6B6B6B'}]
/**
 * The suffix selects the filled drawing, so `house` is read from `fill/house-fill`, not
 * `regular/house`.
 */
const chosen = (name: string) => [{d: mark(`${name}/fill`), fill: '#31B7AA'}]

export const tabs = {
  home: coloured('house'),
  market: coloured('moped'),
  vipcode: coloured('qr-code'),
  cart: coloured('shopping-cart'),
  account: coloured('user'),

  'alias-home': quiet('house'),
  'alias-home-fill': chosen('house'),
  'alias-market': quiet('moped'),
  'alias-market-fill': chosen('moped'),
  'alias-cart': quiet('shopping-cart'),
  'alias-cart-fill': chosen('shopping-cart'),
  'alias-account': quiet('user'),
  'alias-account-fill': chosen('user'),
}
