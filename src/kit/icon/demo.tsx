/*
 * Shows the kit's icons in a grid of three columns: the whole table, the sizes, the ways to colour
 * them, and the glyphs drawn with `svg` off. The entries share `Cell`, which puts one or more
 * icons above a caption. The glyph table is imported separately from the rest, through `later`.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {createSheet} from '@/kit/theme'
import {later} from '@/platform/later'
import {icons} from './icons'
import {IconSize, KitIcon} from '.'

const styles = createSheet({
  grid: {flexDirection: 'row', flexWrap: 'wrap'},
  cell: {width: '33.33%', alignItems: 'center', paddingVertical: '$v_spacing_sm'},
  pair: {flexDirection: 'row', alignItems: 'center', gap: '$h_spacing_lg', height: 48},
  name: {maxWidth: '100%', fontSize: 10, lineHeight: 14, color: '#6E6E6E', textAlign: 'center'},
})

const Cell = ({name, children}: {name: string; children: ReactNode}) => (
  <View style={styles.cell}>
    <View style={styles.pair}>{children}</View>
    <Text style={styles.name}>{name}</Text>
  </View>
)

/**
 * A table can hold a `viewBox` beside its icons. It is left out here, so that no cell tries to
 * draw it as an icon.
 */
const namesOf = <Name extends string>(table: Record<Name, unknown>) =>
  Object.keys(table).filter((name) => name !== 'viewBox') as Exclude<Name, 'viewBox'>[]

const demos: Demos = {
  全部图标: () => (
    <View style={styles.grid}>
      {namesOf(icons).map((name) => (
        <Cell key={name} name={name}>
          <KitIcon name={name} size="lg" />
          <KitIcon name={name} size={20} />
        </Cell>
      ))}
    </View>
  ),
  // The captions show the name of a size with its number. The last cell passes a plain number,
  // which `size` takes as well.
  尺寸: () => (
    <View style={styles.grid}>
      {(Object.keys(IconSize) as (keyof typeof IconSize)[]).map((size) => (
        <Cell key={size} name={`${size} ${IconSize[size]}`}>
          <KitIcon name="search" size={size} />
        </Cell>
      ))}
      <Cell name="48">
        <KitIcon name="search" size={48} />
      </Cell>
    </View>
  ),
  // The first cell gives one colour for the whole icon, the second a list with a colour for each
  // path, and the third none, which leaves the icons their own colours.
  颜色: () => (
    <View style={styles.grid}>
      <Cell name="一种颜色">
        <KitIcon name="collection" color="#CC342C" />
        <KitIcon name="score-fill" color="#E8A33D" />
      </Cell>
      <Cell name="每条路径一种颜色">
        <KitIcon name="error" color={['#222222', '#FFFFFF']} />
        <KitIcon name="loading" color={['#E5E5E5', '#31B7AA']} />
      </Cell>
      <Cell name="自带颜色">
        <KitIcon name="error" />
        <KitIcon name="loading" />
      </Cell>
    </View>
  ),
  '单色（svg 关闭）': () => <Glyphs />,
}

/**
 * `demos` mentions this constant only inside a function, so it is set by the time that entry is
 * drawn, although it stands below.
 */
const Glyphs = later(async () => {
  const {icons: glyphs} = await import('./glyphs')
  const grid = (
    <View style={styles.grid}>
      {namesOf(glyphs).map((name) => (
        <Cell key={name} name={name}>
          <KitIcon name={name} svg={false} size="lg" />
          <KitIcon name={name} svg={false} size={20} color="#31B7AA" />
        </Cell>
      ))}
    </View>
  )
  // The grid is built once, after the import, and each draw returns the same element. The result
  // is shaped like a module with a default export.
  return {default: () => grid}
})

export default demos
