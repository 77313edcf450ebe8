/*
 * Checks `place` with plain numbers, without drawing anything: where the box goes, when it changes
 * sides, and how the arrow makes up for a box that was pushed in from the edge.
 */
import {place} from './place'

const window = {width: 375, height: 800}
const box = {width: 100, height: 90}
/**
 * Anchors are 40 wide and 20 high, so the middle one ends at 200 across and 420 down.
 */
const anchorAt = (x: number, y: number) => ({x, y, width: 40, height: 20})
const middle = anchorAt(160, 400)
const noMove = {x: 0, y: 0}

// For 'top' at the middle anchor, left is 160 + (40 - 100) / 2 = 130 and top is 400 - 90 - 12 =
// 298.
test.each([
  {
    wanted: 'top',
    anchor: middle,
    result: {placement: 'top', left: 130, top: 298},
    why: 'the box is centred above its anchor',
  },
  {
    wanted: 'bottom-left',
    anchor: middle,
    result: {placement: 'bottom-left', left: 152, top: 432},
    why: 'the box begins 8 points outside of the anchor',
  },
  {
    wanted: 'top-right',
    anchor: middle,
    result: {placement: 'top-right', left: 100, top: 298},
    why: 'the right edges are in line',
  },
  {
    wanted: 'top',
    anchor: anchorAt(160, 50),
    result: {placement: 'bottom', left: 130, top: 82},
    why: 'without room above, the box moves below',
  },
  {
    wanted: 'bottom-left',
    anchor: anchorAt(160, 750),
    result: {placement: 'top-left', left: 160, top: 648},
    why: 'without room below, the box moves above',
  },
  {
    wanted: 'right',
    anchor: anchorAt(300, 400),
    result: {placement: 'left', left: 188, top: 365},
    why: 'without room at one side, the box moves to the other',
  },
] as const)('$wanted: $why', ({wanted, anchor, result}) => {
  // No box in the table is pushed in from an edge, so the arrow never moves.
  expect(place(wanted, anchor, box, window)).toEqual({...result, arrowMove: noMove})
})

test('a wide box is kept within the window, and its arrow still points at the anchor', () => {
  const wide = {width: 280, height: 40}
  // The box would begin at 150 but may begin at 375 - 280 - 8 = 87 at most, so the arrow moves by
  // 63.
  const {left, arrowMove} = place('top-left', anchorAt(150, 400), wide, window)
  expect(left + wide.width).toBeLessThan(window.width)
  expect(left + arrowMove.x).toBe(150)
})
