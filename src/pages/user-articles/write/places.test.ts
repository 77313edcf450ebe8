/*
 * Checks the picture grid's arithmetic in three steps: which place a point belongs to, where a
 * drag ends, and how the other pictures make room meanwhile.
 */
import {cornerOf, keepInside, placeAt, placeDuring, targetOf} from './places'

// With a side of 100, the rows span 4 to 104, 108 to 208 and 212 to 312. So a `y` of 216 is in the
// third row, and 330 is below it.
test.each([
  {x: 10, y: 16, place: 0, why: 'in the first picture'},
  {x: 220, y: 216, place: 8, why: 'in the last picture'},
  {x: 400, y: 216, place: 8, why: 'the last column has no end'},
  {x: 6, y: 3, place: -1, why: 'above the first row'},
  {x: 106, y: 16, place: -1, why: 'between two columns'},
  {x: 10, y: 330, place: -1, why: 'below the last row'},
])('the point $x, $y is on place $place: $why', ({place, ...finger}) => expect(placeAt(finger, 100)).toBe(place))

/**
 * One column and one row are measured from the corners, so the drags below hold for any screen
 * width.
 */
const pitch = {x: cornerOf(1).x, y: cornerOf(3).y}

test.each([
  {from: 0, columns: 0.49, rows: 0, to: 0},
  {from: 0, columns: 0.5, rows: 0, to: 1},
  {from: 1, columns: -0.5, rows: 0, to: 0},
  {from: 1, columns: 1, rows: 1, to: 5},
  {from: 0, columns: 9, rows: 9, to: 6, why: 'the last one'},
  {from: 4, columns: -9, rows: -9, to: 0, why: 'the first one'},
])(
  'picture $from of seven, dragged by $columns columns and $rows rows, goes to place $to',
  ({from, columns, rows, to}) => {
    // Nine columns and rows from place 0 are first cut to two each, which would be place 8.
    // `targetOf` then lowers that to 6, the last of seven.
    const dragged = keepInside(from, {x: columns * pitch.x, y: rows * pitch.y}, 7)
    expect(targetOf(from, dragged, 7)).toBe(to)
  },
)

test.each([
  {from: 1, to: 3, places: [0, 1, 1, 2, 4]},
  {from: 3, to: 1, places: [0, 2, 3, 3, 4]},
])('during a drag from $from to $to, the pictures between make room', ({places, ...drag}) => {
  // Each entry is the place of the picture with that index. From 1 to 3, pictures 2 and 3 move to
  // 1 and 2; the entry of the dragged one stays 1.
  expect([0, 1, 2, 3, 4].map((place) => placeDuring(place, drag))).toEqual(places)
})
