export interface Section<Row> {
  /** The letter that stands for the section. */
  title: string
  data: readonly Row[]
}

/** All rows are taken to be equally high, and so are all headers. */
export interface Heights {
  row: number
  header: number
}

/** A row, or without `index` the header of its section. */
export interface Entry<Row> {
  section: Section<Row>
  index?: number
  offset: number
  length: number
}

/** The position of the section at which a list opens, told as that position or as a letter. */
export function getStart(sections: readonly Section<unknown>[], start: number | string = 0) {
  const position =
    typeof start === 'number' ? start : sections.findLastIndex(({title}) => title === start.toUpperCase())
  return sections[position] ? position : 0
}

/** Headers and rows as one list, with the place of each. */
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
    /** Where in the list the sections begin. */
    heads,
    /** The section in view. Half a point may be missing, since a screen rounds how far it has scrolled. */
    getSectionAt: (y: number) => heads.findLastIndex((place) => entries[place]!.offset <= y + 0.5),
  }
}
