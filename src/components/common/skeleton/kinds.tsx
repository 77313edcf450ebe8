/*
 * Builds the shapes for each kind of skeleton. Most are blocks inside a `Section`, so they get the
 * margins and gaps of the real cards. `times` repeats a shape, and `Skeleton` looks up the
 * component to draw in `kinds` by its `kind`.
 */
import type {ComponentType} from 'react'
import {View} from 'react-native'
import type {DimensionValue} from 'react-native'
import {Section} from '@/components/common/section'
import {SkeletonBlock as Block} from './block'
import {styles} from './style'

// Each kind is long enough for the tallest phone. Whatever doesn't fit is cut off.

const times = (count: number, Shape: ComponentType) => Array.from({length: count}, (_, index) => <Shape key={index} />)

/**
 * Two blocks in one row, such as a label and its value. Percentages leave the rest of the row free
 * between or after them.
 */
const Pair = ({label, value}: {label: DimensionValue; value: DimensionValue}) => (
  <View style={styles.pair}>
    <Block width={label} />
    <Block width={value} />
  </View>
)

const Row = () => (
  <Section>
    <Pair label="40%" value="16%" />
    <Block width="76%" style={styles.line} />
  </Section>
)

const Card = () => (
  <Section>
    <Pair label="44%" value="16%" />
    <View style={styles.beside}>
      <Block width={80} height={80} />
      <View style={styles.lines}>
        <Block />
        <Block width="56%" />
      </View>
    </View>
    <Block round width={80} height={28} style={styles.end} />
  </Section>
)

const Product = () => (
  <Section>
    <View style={styles.beside}>
      <Block width={104} height={104} />
      <View style={styles.lines}>
        <Block />
        <Block width="56%" />
        <Block width="32%" height={20} style={styles.last} />
      </View>
    </View>
  </Section>
)

/**
 * The `auto` height keeps the block's default of 14 from applying, and so leaves the height to the
 * `square` style.
 */
const Tile = () => (
  <Section style={styles.tile}>
    <Block height="auto" style={styles.square} />
    <Block />
    <Block width="44%" height={20} />
  </Section>
)

/**
 * One row of the grid. `grid` repeats it 4 times, which makes 8 tiles.
 */
const Tiles = () => <View style={styles.tiles}>{times(2, Tile)}</View>

const Facts = () => (
  <Section>
    <Block width="28%" height={20} />
    <Pair label="20%" value="44%" />
    <Pair label="20%" value="28%" />
    <Pair label="20%" value="36%" />
  </Section>
)

/**
 * The keys are also the values that the `kind` prop accepts, so a new entry here can be used at
 * once. The values are components, not elements, and nothing is built for a kind until it is
 * drawn.
 */
export const kinds = {
  rows: () => times(12, Row),
  cards: () => times(5, Card),
  products: () => times(7, Product),
  grid: () => times(4, Tiles),
  detail: () => (
    <>
      <Row />
      <Card />
      {times(5, Facts)}
    </>
  ),
}
