/*
 * Feeds CSS from the page designer into the pure functions of `node-style` and compares the styles
 * that come out. The tables cover plain values, heights on a scrolling page, transforms and
 * background pictures, and the last test limits the time that hostile lengths of text may take.
 */
import type {ViewStyle} from 'react-native'
import type {NodeStyles} from '@/api/design'
import {backgroundOf, growingStyle, styleOf} from './node-style'

// `toEqual` ignores keys that are undefined, so the `width: undefined` of a stretched view counts
// as absent. A text instead of an object is split into single characters under the keys 0, 1 and
// so on, and none of these keys is a known style.
test.each<[unknown, object]>([
  [
    {marginTop: '12px', left: '-4px', borderWidth: '1.5px', padding: 8, height: 'auto', maxWidth: 'none'},
    {marginTop: 12, left: -4, borderWidth: 1.5, padding: 8},
  ],
  [
    {width: '100%', minHeight: '40.5%', top: '-5%', paddingLeft: '5%', borderRadius: '50%'},
    {width: '100%', minHeight: '40.5%', top: '-5%', paddingLeft: 5, borderRadius: 50},
  ],
  // The view fills the room between its margins.
  [
    {width: '100%', marginLeft: '12px', alignSelf: 'center'},
    {marginLeft: 12, alignSelf: 'stretch'},
  ],
  [
    {width: '100%', marginLeft: '12px', position: 'absolute'},
    {width: '100%', marginLeft: 12, position: 'absolute'},
  ],
  [
    {backgroundColor: '#123456', overflow: 'hidden'},
    {backgroundColor: '#123456', overflow: 'hidden'},
  ],
  [
    {opacity: '0.5', zIndex: '2', flex: 'none', gap: '8px'},
    {opacity: 0.5, zIndex: 2, gap: 8},
  ],
  [{position: 'fixed', display: 'block', borderStyle: 'groove', pointerEvents: 'all', transformOrigin: 'x'}, {}],
  [{marginTop: null, borderRadius: {}, borderColor: 7, backgroundColor: ''}, {}],
  ['{no json', {}],
])('a view gets only those of the styles %j that a phone can draw', (styles, style) =>
  expect(styleOf(styles as NodeStyles)).toEqual(style),
)

// A row without `widget` expects the same style for both kinds of node. With height 300 and
// maxHeight 200, a container gets min(300, 200) = 200 as its minHeight, while a widget keeps both
// values.
test.each<{of: ViewStyle; container: ViewStyle; widget?: ViewStyle}>([
  {of: {height: 667, width: '50%'}, container: {minHeight: 667, width: '50%'}, widget: {height: 667, width: '50%'}},
  {of: {height: '100%', minHeight: '50%', maxHeight: '80%'}, container: {maxHeight: '80%'}},
  {of: {height: '100%', minHeight: 40}, container: {minHeight: 40}},
  {of: {height: 200, minHeight: 300}, container: {minHeight: 300}, widget: {height: 200, minHeight: 300}},
  {
    of: {height: 300, maxHeight: 200},
    container: {minHeight: 200, maxHeight: 200},
    widget: {height: 300, maxHeight: 200},
  },
  {of: {position: 'absolute', height: '100%'}, container: {position: 'absolute', height: '100%'}},
])('on a page that scrolls, $of becomes $container for a container', ({of, container, widget = container}) => {
  expect(growingStyle(of, true)).toEqual(container)
  expect(growingStyle(of, false)).toEqual(widget)
})

// The last three rows yield no step: `matrix` isn't in the pattern, the Z axis is dropped, and a
// bracket that stays open doesn't match. An empty list of steps then leaves the transform out.
test.each([
  ['translate(10px, 20px)', [{translateX: 10}, {translateY: 20}]],
  ['translate3d(1px, 2px, 3px)', [{translateX: 1}, {translateY: 2}]],
  ['translateY(-4px) scale(1.5)', [{translateY: -4}, {scale: 1.5}]],
  ['rotate(45deg)', [{rotate: '45deg'}]],
  ['skew(10deg, 0.5rad)', [{skewX: '10deg'}, {skewY: '0.5rad'}]],
  ['matrix(1, 0, 0, 1, 0, 0)', undefined],
  ['translateZ(0)', undefined],
  ['rotate(45deg', undefined],
])('the transform %s becomes %j', (transform, steps) => expect(styleOf({transform}).transform).toEqual(steps))

test.each([
  [{backgroundImage: 'url(/a.png)'}, {uri: '/a.png', height: '100%'}],
  [
    {backgroundImage: 'url("/a.png")', backgroundSize: '100% 200px'},
    {uri: '/a.png', height: 200},
  ],
  [
    {backgroundImage: 'url(/a.png)', backgroundSize: '100% 40%'},
    {uri: '/a.png', height: '40%'},
  ],
  [{backgroundImage: 'none'}, undefined],
])('%j gives the background %j', (styles, background) => expect(backgroundOf(styles)).toEqual(background))

test('the styles of a store’s page can’t freeze the app', () => {
  const start = performance.now()
  // Spaces fit both the skipped prefix and the address after it. The pattern demands no closing
  // bracket, so giving back one space is enough for a match.
  backgroundOf({backgroundImage: `url(${' '.repeat(4000)}`})
  // Each attempt stops at the next opening bracket, because the list of values may not contain
  // one. So the 20,000 attempts don't each scan the rest of the text.
  styleOf({transform: 'scale('.repeat(20_000)})
  expect(performance.now() - start).toBeLessThan(1000)
})
