export interface Section<Row> {
  /** A letter. */
  title: string
  data: readonly Row[]
}

/** All rows must be equally high, and so must all headers. */
export interface Heights {
  row: number
  header: number
}

/** The section's header has no `index`. */
export interface Entry<Row> {
  section: Section<Row>
  index?: number
  offset: number
  length: number
}

export function getStart(sections: readonly Section<unknown>[], start: number | string = 0) {
  const position =
    typeof start === 'number' ? start : sections.findLastIndex(({title}) => title === start.toUpperCase())
  return sections[position] ? position : 0
}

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
    heads,
    /** The section at the top of the view. Screens round the scrolled distance, so half a point may be missing. */
    getSectionAt: (y: number) => heads.findLastIndex((place) => entries[place]!.offset <= y + 0.5),
  }
}
