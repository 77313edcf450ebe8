import {chunk} from 'es-toolkit/array/chunk'
import {styles} from './style'

/** The shapes of a card. Its picture is requested in the size of `picture`, and drawn in that of `box`. */
export const SHAPES = {
  big: {picture: styles.bigPicture, box: styles.bigBox, soldOut: 64, mark: styles.largeMark},
  half: {picture: styles.halfPicture, box: styles.square, soldOut: 64, mark: styles.largeMark},
  third: {picture: styles.thirdPicture, box: styles.square, soldOut: 48, mark: styles.smallMark},
  strip: {picture: styles.stripPicture, box: styles.square, soldOut: 48, mark: styles.smallMark},
  row: {picture: styles.rowPicture, box: undefined, soldOut: 48, mark: styles.smallMark},
}

export type Shape = keyof typeof SHAPES

export const isNarrow = (shape: Shape) => shape === 'third' || shape === 'strip'

export interface Row<Cell> {
  shape: Shape
  columns: number
  cells: Cell[]
}

/** The rows of a layout that scrolls down. The last row may have empty places. */
export function rowsOf<Cell>(cells: Cell[], layout?: string): Row<Cell>[] {
  const rows = (shape: Shape, columns: number, some = cells) =>
    chunk(some, columns).map((row) => ({shape, columns, cells: row}))
  switch (layout) {
    case 'twoInLine':
      return rows('half', 2)
    case 'threeInLine':
      return rows('third', 3)
    case 'itemDetail':
      return rows('row', 1)
    case 'hybridLine':
      return chunk(cells, 3).flatMap(([first, ...rest]) => [...rows('big', 1, [first]), ...rows('half', 2, rest)])
    default:
      return rows('big', 1)
  }
}
