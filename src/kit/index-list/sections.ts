export interface Section<Row> {
  /** The letter that stands for the section. */
  title: string
  data: readonly Row[]
}

/** All rows must be equally high, and so must all headers. */
export interface Heights {
  row: number
  header: number
}

/** A row of a section, or the section's header if `index` is missing. */
export interface Entry<Row> {
  section: Section<Row>
  index?: number
  offset: number
  length: number
}

/** The position of the section at which a list opens. `start` is that position or the section's letter. */
export function getStart(sections: readonly Section<unknown>[], start: number | string = 0) {
  const position =
    typeof start === 'number' ? start : sections.findLastIndex(({title}) => title === start.toUpperCase())
  return sections[position] ? position : 0
}

/** Puts headers and rows into one list, and calculates the place of each. */
export function layOut<Row>(sections: readonly Section<Row>[], {row, header}: Heights) {
  const entries: Entry<Row>[] = []
  const heads: number[] = []
  let offset = 0
  const add = (length: number, section: Section<Row>, index?: number) => {
    entries.push({section, index, offset, length})
    offset += length
  }
  for (const section of sections) {
    heads.push(entries.length)
    add(header, section)
    section.data.forEach((_row, index) => add(row, section, index))
  }
  return {
    entries,
    /** The positions of the headers in `entries`. */
    heads,
    /** The section at the top of the view. Screens round the scrolled distance, so half a point may be missing. */
    getSectionAt: (y: number) => heads.findLastIndex((place) => entries[place]!.offset <= y + 0.5),
  }
}
