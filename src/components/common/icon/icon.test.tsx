/*
 * Checks the drawing, size and colours that `Icon` ends up giving to `Vector`, and that the icon
 * names in the source exist. The first test needs the shop's icons not to have loaded yet, so it
 * stands before the others.
 */
import {readdirSync, readFileSync} from 'node:fs'
import {render, waitFor} from '@testing-library/react-native'
import {icons as kit} from '@/kit/icon/icons'
import {Vector} from '@/platform/vector'
import {icons} from './icons'
import {Icon} from '.'
import type {IconProps} from '.'

/**
 * Returns a function and not the props, so that each call reads the `Vector` as it is drawn by
 * then.
 */
const draw = (props: IconProps) => {
  const {UNSAFE_getByType: get} = render(<Icon {...props} />)
  return () => get(Vector).props
}

test('the kit’s icon shows until the shop’s icons have loaded', async () => {
  const drawn = draw({type: 'left'})
  expect(drawn().paths[0].d).toBe(kit.left[0]!.d)
  await waitFor(() => expect(drawn().paths[0].fill).toBeUndefined())
})

// "xs" gives 18 for both sides. A `width` of 30, or one of 40 in `style`, replaces that for one
// side only. "16" isn't a named size, so it is read as a number.
test.each<[IconProps, [number, number]]>([
  [{}, [22, 22]],
  [{size: 'big'}, [28, 28]],
  [{size: '16'}, [16, 16]],
  [{size: 'xs', width: 30}, [30, 18]],
  [{size: 'xs', style: {width: 40}}, [40, 18]],
])('%j is drawn %j large', async (props, [width, height]) =>
  expect(draw({type: 'right', ...props})().style).toMatchObject({width, height}),
)

test('an icon keeps its own colours unless it is given one', async () => {
  const fills = (props: IconProps) => draw(props)().paths.map(({fill}: {fill?: string}) => fill)
  await waitFor(() => expect(fills({type: 'icon-warehouse-fill'})).toEqual(['#CC342C', '#FFFFFF']))
  expect(fills({type: 'warehouse-fill', style: {color: '#999'}})).toEqual(['#999', '#999'])
})

test('every icon that the code names exists', () => {
  const sources = readdirSync('src', {recursive: true, encoding: 'utf8'}).filter((file) =>
    /(?<!\.test)\.tsx$/.test(file),
  )
  // Sees only types written as plain strings. A type in braces is not checked.
  const names = sources.flatMap((file) =>
    Array.from(readFileSync(`src/${file}`, 'utf8').matchAll(/<Icon\s[^>]*?type="([^"]+)/g), ([, name]) => name!),
  )
  // If the pattern matched nothing, the list would be empty and the next check would pass for no
  // reason.
  expect(names).toContain('positioning')
  expect(names.filter((name) => !(`icon-${name.replace('icon-', '')}` in icons))).toEqual([])
})
