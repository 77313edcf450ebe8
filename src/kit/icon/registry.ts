import type {icons as glyphs} from './glyphs'
import {icons} from './icons'

/**
 * Icons by name, each with the paths that lie over one another and the colours that they have when none is given.
 * Those that `viewBox` leaves out are drawn on "0 0 1024 1024".
 */
export interface IconTable {
  viewBox?: Record<string, string>
  [name: string]: {d: string; fill?: string}[] | Record<string, string> | undefined
}

/**
 * The tables whose names `KitIcon` knows. Who loads a table adds it here, in the same file:
 * `declare module '@/kit/icon/registry' { interface IconTables { app: typeof svgIcon } }`
 */
export interface IconTables {
  kit: typeof icons
}

type NamesOf<Table> = Table extends unknown ? Exclude<keyof Table, 'viewBox'> : never
export type IconName = NamesOf<IconTables[keyof IconTables]>
export type GlyphName = NamesOf<typeof glyphs>

type Kind = 'svg' | 'iconfont'

const tables: Record<Kind, IconTable> = {svg: icons, iconfont: {}}

export const IconRegistry = {
  get: (kind: Kind) => tables[kind],
  /** Adds a table's icons, in place of those that have the same names. What is on the screen follows when it redraws. */
  load(kind: Kind, table: IconTable) {
    const viewBox = {...tables[kind].viewBox, ...table.viewBox}
    tables[kind] = {...tables[kind], ...table, viewBox}
  },
}
