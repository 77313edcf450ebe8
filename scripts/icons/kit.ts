/*
 * Builds the table that `index.ts` writes out as the kit's icons. An icon's paths are painted in
 * order, so a later one covers an earlier one. Shapes joined in one path string share a colour
 * instead, and their directions decide what is solid: a mark joined to a disc becomes a hole in
 * it.
 */
import {disc, mark, quarter, ribbon, ring} from './draw'

// The icons of the kit. Its components set colours by position, so the order of an icon's paths matters.

const GREY = '#6E6E6E'
const RED = '#CC342C'
const WHITE = '#FFFFFF'

const grey = (d: string) => [{d, fill: GREY}]
const red = (d: string) => [{d, fill: RED}]

// The icons of a family have the same size, so that nothing moves when a box is ticked.
const RADIUS = 427
/**
 * Reaches from 85 to 939 on the grid (512 ∓ 427). In `round + tick` the background shows through
 * the tick.
 */
const round = disc(RADIUS)
/**
 * The line is 64 wide (427 − 363). A tick or dot joined to this ring stays solid, because it lies
 * in the opening.
 */
const outline = ring(RADIUS, 363)
const square = mark('square/fill', {scale: 1.1})
const squareOutline = mark('square', {scale: 1.1})
/**
 * Scaling keeps the middle in place: 128, the middle of the icon's own grid, becomes 128 × 4 × 0.6
 * + 512 × 0.4 = 512.
 */
const tick = mark('check/bold', {scale: 0.6})

/**
 * `viewBox` is no icon and is written unchanged. It makes `picture` 1170 wide, so that drawing
 * moves right by 73 to put its middle at 585.
 */
export const kit = {
  viewBox: {picture: '0 0 1170 1024'},

  picture: [{d: mark('image/fill', {right: 73}), fill: '#E5E5E5'}],
  ashcan1: [
    {d: round, fill: GREY},
    {d: mark('trash-simple/bold', {scale: 0.55, down: 16}), fill: WHITE},
  ],
  'jump-overt': red(ring(299, 235)),
  reduce: grey(mark('minus')),
  'score-fill': grey(mark('star/fill')),
  'score-halffill': grey(mark('star-half/fill')),
  'read-only': [
    {d: round, fill: '#FFECEB'},
    {d: outline, fill: '#F5C2BF'},
    {d: tick, fill: '#F5C2BF'},
  ],
  'selected-disable': [
    {d: round, fill: '#F0F0F0'},
    {d: outline, fill: '#E5E5E5'},
    {d: tick, fill: '#E5E5E5'},
  ],
  'noselect-disable': [
    {d: round, fill: '#F0F0F0'},
    {d: outline, fill: '#E5E5E5'},
  ],
  'half-selected': red(ring(RADIUS, 320)),
  'multiple-choice1': red(round + tick),
  past: [{d: disc(512), fill: '#E5E5E5'}],
  now: [
    {d: disc(512), fill: '#F5C2BF'},
    {d: disc(333), fill: RED},
  ],
  jiaobiao: red(ribbon(716, 192)),
  edit1: grey(mark('note-pencil')),
  'add-to': grey(mark('plus')),
  ashcan: grey(mark('trash')),
  collection: grey(mark('star')),
  complete: grey(outline + tick),
  error: [
    {d: round, fill: GREY},
    {d: mark('x/bold', {scale: 0.5}), fill: WHITE},
  ],
  close: grey(mark('x')),
  down: grey(mark('caret-down', {down: -32})),
  info: grey(mark('info')),
  left: grey(mark('caret-left', {right: 32})),
  loading: [
    {d: ring(RADIUS, 341), fill: '#E5E5E5'},
    {d: quarter(RADIUS, 341), fill: RED},
  ],
  more: grey(mark('dots-three/bold')),
  'multiple-choice': grey(round + tick),
  'not-selected': grey(outline),
  'play-down': grey(mark('caret-circle-down')),
  right: grey(mark('caret-right', {right: -32})),
  refresh: grey(mark('arrow-clockwise')),
  search: grey(mark('magnifying-glass')),
  'single-choice': grey(outline + disc(200)),
  speaker: grey(mark('speaker-high')),
  up: grey(mark('caret-up', {down: 32})),
  'right-fill': grey(mark('caret-right/fill', {right: -32})),
  tick: grey(mark('check', {down: -32})),
  store: grey(mark('storefront')),
  s_selected: [
    {d: square, fill: '#3267F0'},
    {d: tick, fill: WHITE},
  ],
  's_not-selected': [{d: squareOutline, fill: '#CCCCCC'}],
  's_selected-disable': [
    {d: square, fill: '#EEEEEE'},
    {d: squareOutline, fill: '#CCCCCC'},
    {d: tick, fill: '#CCCCCC'},
  ],
  s_noselected_disabled: [
    {d: square, fill: '#EEEEEE'},
    {d: squareOutline, fill: '#CCCCCC'},
  ],
}
