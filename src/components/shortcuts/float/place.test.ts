import {atRest, nearerSide, underFinger} from './place'

const room = {width: 376, top: 24, bottom: 600, gaps: {left: 10, right: 37}}
const size = {width: 50, height: 50}

test.each([
  {finger: {x: 187, y: 300}, rest: {x: 10, y: 275}, why: 'left of the middle'},
  {finger: {x: 188, y: 300}, rest: {x: 289, y: 275}, why: 'in the very middle'},
  {finger: {x: -20, y: 30}, rest: {x: 10, y: 24}, why: 'under the status bar'},
  {finger: {x: 400, y: 590}, rest: {x: 289, y: 550}, why: 'over the tab bar'},
])('a float that is dropped $why', ({finger, rest}) => {
  expect(atRest(nearerSide(finger, room), underFinger(finger, size, room).y, size, room)).toEqual(rest)
})
