/*
 * Runs `getMarkers` on small orders and compares whose marker appears and what its bubble says.
 * The expected texts are the Chinese messages, so a changed wording breaks these tests too.
 */
import type {TradeOrder} from '@/api/trade/order'
import {getMarkers} from './markers'

const spots = {
  buyer: {latitude: 31.2, longitude: 121.5},
  store: {latitude: 31.21, longitude: 121.49},
  rider: {latitude: 31.205, longitude: 121.495},
}

/**
 * Cuts the id at its space, so "store PICKING" becomes "store". Titles count just for bubbles,
 * because without one the title is a plain name.
 */
const shown = (order: Partial<TradeOrder>, places: Partial<typeof spots> = spots) =>
  getMarkers({id: 1, distance: 350, ...order}, {buyer: undefined, store: undefined, rider: undefined, ...places}).map(
    ({id, title, description, hasBubble}) => [
      String(id).split(' ')[0],
      ...(hasBubble ? [title, description].filter(Boolean) : []),
    ],
  )

test.each([
  ['PICKING', [['buyer'], ['store', '商家备货中']]],
  ['PENDING_CARRIER_ACCEPT', [['buyer'], ['store', '待骑手接单']]],
  ['PENDING_CARRIER_PICK', [['buyer'], ['store'], ['rider', '待骑手取货,', '距离商家350m']]],
  ['CARRIER_DELIVERING', [['buyer'], ['store'], ['rider', '骑手配送中,', '距离您350m']]],
  ['DELIVERING', [['buyer'], ['store']]],
])('in the state %s the map shows the markers %j', (displayStatus, markers) =>
  expect(shown({displayStatus})).toEqual(markers),
)

// The state would give the rider a bubble, but without a spot there is no marker to hold it.
test('the map leaves out whoever has no known position', () =>
  expect(shown({displayStatus: 'CARRIER_DELIVERING'}, {store: spots.store})).toEqual([['store']]))
