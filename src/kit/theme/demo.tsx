/*
 * Shows the theme's shared variables as colour patches, font sizes, spacings and corners. Each
 * sample picks its variables by a pattern on their names when it is drawn, so a new variable with
 * a fitting name appears without a change here.
 */
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {createSheet, ThemeManager} from '.'

/**
 * Three cells of 31% leave 7% of the row for two gaps of 8, which is enough from a width of about
 * 229. In a narrower grid the third cell wraps.
 */
const styles = createSheet({
  grid: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  cell: {width: '31%'},
  color: {height: 40, borderWidth: 1, borderColor: 'rgba(0, 0, 0, 0.1)', borderRadius: '$radius_md'},
  name: {fontSize: 11, lineHeight: 16, color: '#6E6E6E'},
  bar: {height: 16, backgroundColor: '$color_primary'},
  corner: {width: 48, height: 48, backgroundColor: '$color_primary'},
})

/** The variables that all components share. Other names begin with a component, such as "$toast_icon_size". */
const shared = (pattern: RegExp) =>
  Object.entries(ThemeManager.all()).filter(([name, value]) => pattern.test(name) && !Array.isArray(value))

/**
 * Drops the "$" and lets a long name wrap inside its narrow cell. An invisible space goes between
 * a small letter and a following capital or "_", so "$fill_grey" can break into "fill" and
 * "_grey".
 */
const breakable = (name: string) => name.slice(1).replace(/(?<=[a-z])(?=[A-Z_])/g, '\u200B')

/**
 * The pattern for colours also lets through any name made of letters alone, so the value has to
 * show whether it is a colour.
 */
const isColor = (value: unknown): value is string => typeof value === 'string' && /^(#|rgb)/.test(value)

export default {
  颜色: () => (
    <View style={styles.grid}>
      {shared(/^\$((color|fill)_\w+|[a-zA-Z]+)$/).map(
        ([name, value]) =>
          isColor(value) && (
            <View key={name} style={styles.cell}>
              <View style={[styles.color, {backgroundColor: value}]} />
              <Text style={styles.name}>{breakable(name)}</Text>
            </View>
          ),
      )}
    </View>
  ),
  // The line height stays at 28 for every size, so the rows are evenly spaced and only the letters
  // differ.
  字号: () =>
    shared(/^\$font_size_/).map(([name, value]) => (
      <Text key={name} style={{fontSize: value as number, lineHeight: 28}}>
        {name.slice(1)} {String(value)}
      </Text>
    )),
  间距: () =>
    shared(/^\$[hv]_spacing_/).map(([name, value]) => (
      <View key={name}>
        <Text style={styles.name}>
          {name.slice(1)} {String(value)}
        </Text>
        <View style={[styles.bar, {width: value as number}]} />
      </View>
    )),
  // The square is 48 wide, so every radius from 24 on looks like the same circle.
  圆角: () => (
    <View style={styles.grid}>
      {shared(/^\$radius_/).map(([name, value]) => (
        <View key={name} style={styles.cell}>
          <View style={[styles.corner, {borderRadius: value as number}]} />
          <Text style={styles.name}>
            {name.slice(1)} {String(value)}
          </Text>
        </View>
      ))}
    </View>
  ),
} satisfies Demos
