/*
 * Draws `KitIcon` and reads the props that reach `Vector` to check paths, colours and sizes. The
 * tests share the state of the icon module and depend on their order: `configs` changes the
 * default size for good, and `load` replaces `close`, which the first test compares with the
 * imported table. The last test draws nothing and searches the sources for icon names instead.
 */
import {readdirSync, readFileSync} from 'node:fs'
import {render, waitFor} from '@testing-library/react-native'
import {Vector} from '@/platform/vector'
import {icons as glyphs} from './glyphs'
import {icons} from './icons'
import {KitIcon} from '.'
import type {KitIconProps} from '.'

const draw = (props: KitIconProps) => render(<KitIcon {...props} />).UNSAFE_getByType(Vector).props

// `constructor` finds a function that plain objects inherit, not a list of paths, so it has to
// count as unknown.
test.each<{why: string; props: KitIconProps; icon: keyof typeof icons | null}>([
  {why: 'the name wins over the type', props: {name: 'close', type: 'tick'}, icon: 'close'},
  {why: 'without a name, the type is used', props: {type: 'tick'}, icon: 'tick'},
  {why: 'an unknown type draws nothing', props: {type: 'constructor'}, icon: null},
  {why: 'without name and type, nothing is drawn', props: {}, icon: null},
])('$why', ({props, icon}) => expect(draw(props).paths).toEqual(icon ? icons[icon] : []))

// A width in `style` wins over the `width` prop, and a missing height follows the width: 30 in
// `style` with `lg` gives 30 by 30, not 36 high. A size of 0 falls back to 22.
test.each<{props: KitIconProps; size: [number, number]}>([
  {props: {size: 'sm'}, size: [21, 21]},
  {props: {size: 0}, size: [22, 22]},
  {props: {size: 'lg', style: [{height: 12}, {width: 30}]}, size: [30, 12]},
  {props: {size: 'lg', style: {width: 30}, width: 40}, size: [30, 30]},
  {props: {width: 30, height: 12}, size: [30, 12]},
])('an icon with $props has the size $size', ({props, size: [width, height]}) =>
  expect(draw(props).style).toMatchObject({width, height}),
)

test.each<{color: KitIconProps['color']; fills: (string | undefined)[]}>([
  {color: ['#222222', '#FFFFFF'], fills: ['#222222', '#FFFFFF']},
  {color: ['#222222'], fills: ['#222222', undefined]},
  {color: '#222222', fills: ['#222222', '#222222']},
  {color: null, fills: ['#6E6E6E', '#FFFFFF']},
])('the colour $color fills the paths with $fills', ({color, fills}) =>
  expect(draw({name: 'error', color}).paths.map((path: {fill?: string}) => path.fill)).toEqual(fills),
)

test('the default size can be changed for all icons', () => {
  KitIcon.configs({size: 20})
  expect(draw({name: 'close'}).style).toMatchObject({width: 20, height: 20})
})

test('an icon of the larger table keeps its place free until the table has loaded', async () => {
  const {UNSAFE_getByType: get} = render(<KitIcon name="wallet" svg={false} size={16} />)
  expect(get(Vector).props).toMatchObject({paths: [], style: {width: 16, height: 16}})
  await waitFor(() => expect(get(Vector).props.paths).toEqual([{d: glyphs.wallet[0]!.d, fill: '#666'}]))
})

test('a loaded table replaces icons of the same names, and keeps the others', () => {
  // The new `viewBox` entries are merged with the old ones. Otherwise `picture` would lose its own
  // and get the square default.
  KitIcon.load('svg', {viewBox: {'icon-cart': '0 0 1170 1024'}, close: [{d: 'M0 0H9V9Z', fill: '#000000'}]})
  expect(draw({name: 'close'}).paths).toEqual([{d: 'M0 0H9V9Z', fill: '#000000'}])
  expect(draw({name: 'picture'}).viewBox).toBe('0 0 1170 1024')
})

// The compiler checks `name`, but a `type` may be any text. A misspelt one would only show as a gap on the screen.
test('every icon that the code names exists', () => {
  const sources = readdirSync('src', {recursive: true, encoding: 'utf8'}).filter((file) =>
    /(?<!\.test)\.tsx$/.test(file),
  )
  const tags = sources.flatMap((file) => readFileSync(`src/${file}`, 'utf8').match(/<KitIcon\s[^>]*/g) ?? [])
  const values = tags.flatMap((tag) => tag.match(/\b(name|type)=("[^"]*"|\{[^}]*)/g) ?? [])
  // Takes quoted text after `name=`, `{`, `?` or `:`, but not after a comparison: `{a === 'x' ?
  // 'close' : 'tick'}` gives `close` and `tick`.
  const names = values.flatMap((value) =>
    Array.from(value.matchAll(/(?:[^=]=|[{?:] ?)["']([^"']+)/g), ([, name]) => name!),
  )
  // An empty list would pass the next check, so this makes sure that the search finds something.
  expect(names).toContain('close')
  expect(names.filter((name) => !(name in icons || name in glyphs))).toEqual([])
})
