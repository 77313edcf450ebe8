/*
 * Checks that the repeated approximation in `toGrid` undoes `toGround` to within half a metre,
 * also kilometres from the origin.
 */
import {toGrid, toGround} from './plan'
import type {Point} from './plan'

test.each<Point>([
  [0, 0],
  [420, -310],
  [-5200, 8900],
])('the point %d, %d of the grid of streets is the same after the way to the ground and back', (...point) => {
  const [u, v] = toGrid(toGround(point))
  expect([u, v]).toEqual([expect.closeTo(point[0], 0), expect.closeTo(point[1], 0)])
})
