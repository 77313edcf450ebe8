/*
 * Checks where a dropped float comes to rest, on either side.
 */
import {atRest, underFinger} from './place'

const room = {width: 376, top: 24, bottom: 600}
const size = {width: 50, height: 50}

// The float is centred on the finger: 300 - 25 = 275. The others are held at the top, 24, and at
// 600 - 50 = 550.
test.each([
  {finger: {x: 187, y: 300}, top: 275, why: 'in the middle'},
  {finger: {x: -20, y: 30}, top: 24, why: 'under the status bar'},
  {finger: {x: 400, y: 590}, top: 550, why: 'over the tab bar'},
])('a float that is dropped $why comes to rest at $top', ({finger, top}) => {
  const {y} = underFinger(finger, size, room)
  expect(atRest({isLeft: true, top: y}, size, room)).toEqual({x: 0, y: top})
  expect(atRest({isLeft: false, top: y}, size, room)).toEqual({x: 326, y: top})
})
