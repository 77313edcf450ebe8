/*
 * Prints a product's name and size in one of five designs, or as plain text on a form's own
 * background. The pack's seed decides the design, so a product keeps its look. Every design splits
 * its area into shares of the height through `rows`, paints the background and then lets
 * `printName` and `printLine` fit the text.
 */
import {INK, WHITE, type Palette} from './colours'
import {printLine, printName} from './print'
import {circle, cross, faint, path, rect, type Area} from './shapes'

/**
 * `seed` has to be a whole number from 0 up, since `pick` uses its remainder as an index.
 */
export interface Pack extends Palette {
  name: string
  size: string
  seed: number
}

/**
 * Chooses one of the options for a pack, always the same one. Lists of different lengths make the choices independent.
 */
export const pick = <Option>({seed}: Pack, options: Option[]) => options[seed % options.length]

/**
 * Seed 7 gives 7 % 5 = 2, which is `waved`. Adding or moving a design changes the look of existing
 * products.
 */
export const label = (pack: Pack, area: Area) => pick(pack, [banded, solid, waved, striped, headed])(pack, area)

type Design = (pack: Pack, area: Area) => string

/**
 * These sizes are upper limits. Long texts and low areas get smaller letters.
 */
const NAME = 46
const SIZE = 24

/** The part of an area between two shares of its height, with a margin at the sides. */
const rows = ([x, y, width, height]: Area, from: number, to: number, margin = 12): Area => [
  x + margin,
  y + height * from,
  width - 2 * margin,
  height * (to - from),
]

/**
 * On an area of [60, 100, 200, 200], the name gets [72, 120, 176, 116]. The bands have no margin,
 * so they reach both sides.
 */
const banded: Design = ({name, size, strong, deep}, area) =>
  rect(...area, WHITE) +
  rect(...rows(area, 0, 0.06, 0), strong) +
  rect(...rows(area, 0.72, 1, 0), strong) +
  printName(name, rows(area, 0.1, 0.68), {fill: deep, font: NAME}) +
  printLine(size, rows(area, 0.74, 0.98), {fill: WHITE, font: SIZE})

/**
 * The radius is half of the strip's share of 0.23, which makes its ends round. The size has a
 * wider margin to stay clear of them.
 */
const solid: Design = ({name, size, strong, deep}, area) =>
  rect(...area, strong) +
  rect(...rows(area, 0.7, 0.93, area[2] * 0.12), WHITE, area[3] * 0.115) +
  printName(name, rows(area, 0.06, 0.66), {fill: WHITE, font: NAME}) +
  printLine(size, rows(area, 0.72, 0.91, area[2] * 0.17), {fill: deep, font: SIZE})

const waved: Design = ({name, size, strong, deep}, area) => {
  const [x, y, width, height] = area
  // `t` mirrors the first curve, so one half swings up and the other down, by half of `swing`. The
  // pale crest thus reaches 0.64 of the height, just below the name, and the deep wave's trough
  // 0.76, just above the white size.
  const wave = (swing: number, fill: string) =>
    path(`M${x} ${y + height * 0.72}q${width / 4} ${swing} ${width / 2} 0t${width / 2} 0V${y + height}H${x}z`, fill)
  return (
    rect(...area, WHITE) +
    faint(0.5, wave(-height * 0.16, strong)) +
    wave(height * 0.08, deep) +
    printName(name, rows(area, 0.05, 0.63), {fill: INK, font: NAME}) +
    printLine(size, rows(area, 0.78, 0.97), {fill: WHITE, font: SIZE})
  )
}

const striped: Design = ({name, size, strong, deep}, area) => {
  const [x, y, width, height] = area
  const stripe = width * 0.13
  // The texts are placed in what the stripe leaves, so they can't run into it.
  const rest: Area = [x + stripe, y, width - stripe, height]
  return (
    rect(...area, WHITE) +
    rect(x, y, stripe, height, strong) +
    cross(x + stripe / 2, y + stripe, stripe * 0.6, WHITE) +
    rect(...rows(rest, 0.7, 0.715), strong) +
    printName(name, rows(rest, 0.07, 0.67), {fill: INK, font: NAME, align: 'start'}) +
    printLine(size, rows(rest, 0.74, 0.95), {fill: deep, font: SIZE, align: 'start'})
  )
}

const headed: Design = ({name, size, strong, tint, deep}, area) =>
  rect(...area, deep) +
  rect(...rows(area, 0.68, 0.74, 0), strong) +
  rect(...rows(area, 0.74, 1, 0), WHITE) +
  printName(name, rows(area, 0.06, 0.63), {fill: tint, font: NAME}) +
  printLine(size, rows(area, 0.76, 0.98), {fill: deep, font: SIZE})

/**
 * This paints no background, so the caller chooses a `fill` that stands out from what is below.
 */
export const plainLabel = ({name, size}: Pack, area: Area, fill: string, align?: 'start') =>
  printName(name, rows(area, 0.04, 0.7), {fill, font: NAME, align}) +
  printLine(size, rows(area, 0.72, 0.94), {fill, font: SIZE, align})

/** A sign at the foot of a product without a pack, as on the edge of a shelf. */
export const shelfSign = ({name, size, strong, deep}: Pack) =>
  rect(36, 304, 328, 60, WHITE, 14) +
  (size ? path('M262 304h88q14 0 14 14v32q0 14-14 14h-88z', strong) : circle(340, 334, 7, strong)) +
  printName(name, [46, 308, 208, 52], {fill: deep, font: 34}) +
  printName(size, [268, 308, 90, 52], {fill: WHITE, font: SIZE})
