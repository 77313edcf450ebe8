import {mapValues} from 'es-toolkit'
import {duotone} from './draw'

// The pictures of `NoData`. They are part of the app's start, because a page must show one even if nothing more can be
// loaded.

const drawings = {
  data: 'tray',
  addresses: 'map-pin-area',
  articles: 'article',
  cards: 'credit-card',
  cart: 'shopping-cart',
  coupons: 'ticket',
  favourites: 'heart',
  invoices: 'receipt',
  messages: 'chat-circle-dots',
  money: 'wallet',
  orders: 'clipboard-text',
  parcels: 'package',
  people: 'users',
  products: 'handbag-simple',
  reviews: 'star',
  search: 'magnifying-glass',
  shops: 'storefront',
  failed: 'cloud-warning',
  broken: 'bandaids',
}

export const noData = mapValues(drawings, (name) => duotone(name, '#FFFFFF', '#6CC9BF'))
