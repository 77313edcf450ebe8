/** @jest-environment jsdom */
import {getWidthLimit} from './device.web'

// The angle decides, not the shape: 90 and 270 both leave 90 when divided by 180, so the shorter
// side, 390, is the limit. The laptop is wider than high too, but its angle of 0 sets no limit.
test.each([
  {device: 'a phone held upright', angle: 0, width: 390, height: 844, limit: Infinity},
  {device: 'a phone held sideways', angle: 90, width: 844, height: 390, limit: 390},
  {device: 'a phone held sideways the other way', angle: 270, width: 844, height: 390, limit: 390},
  {device: 'an iPhone held sideways, which names its upright size', angle: 90, width: 390, height: 844, limit: 390},
  {device: 'a laptop, zoomed in', angle: 0, width: 683, height: 384, limit: Infinity},
  {device: 'a browser without angles', angle: undefined, width: 844, height: 390, limit: Infinity},
])('$device limits the width to $limit', ({angle, width, height, limit}) => {
  const orientation = angle === undefined ? undefined : {angle}
  // Configurable, because the next case defines the same property again.
  Object.defineProperty(window, 'screen', {value: {orientation, width, height}, configurable: true})
  expect(getWidthLimit()).toBe(limit)
})
