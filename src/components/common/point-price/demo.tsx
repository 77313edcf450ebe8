/*
 * Shows each kind of price in all three sizes, one below the other.
 */
import type {Demos} from '@/kit/demo'
import {PointPrice} from '.'

/**
 * `props` is spread last, so a demo could also replace the 12800 points.
 */
const every = (props: object) => () =>
  (['xs', 'sm', 'md'] as const).map((size) => <PointPrice key={size} size={size} pointPrc={12800} {...props} />)

export default {
  积分: every({}),
  积分加现金: every({pointPriceType: 'POINT_CASH', cashPrc: 1299.5}),
  只要现金: every({pointPriceType: 'POINT_TURN_CASH', cashPrc: 1299.5}),
  一样大: every({pointPriceType: 'POINT_CASH', cashPrc: 5.5, sameSize: true}),
} satisfies Demos
