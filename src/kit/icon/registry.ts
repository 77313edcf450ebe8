import type {icons as glyphs} from './glyphs'
import {icons} from './icons'

/** The paths of an icon are drawn on top of each other, on "0 0 1024 1024" unless `viewBox` says otherwise. */
interface IconTable {
  viewBox?: Record<string, string>
  [name: string]: {d: string; fill?: string}[] | Record<string, string> | undefined
}

/**
 * The tables whose names `KitIcon` accepts. A file that loads a table also declares it here:
 * `declare module '@/kit/icon/registry' { interface IconTables { app: typeof svgIcon } }`
 */
interface IconTables {
  kit: typeof icons
}

type NamesOf<Table> = Table extends unknown ? Exclude<keyof Table, 'viewBox'> : never
export type IconName = NamesOf<IconTables[keyof IconTables]>
export type GlyphName = NamesOf<typeof glyphs>

type Kind = 'svg' | 'iconfont'

const tables: Record<Kind, IconTable> = {svg: icons, iconfont: {}}

export const IconRegistry = {
  get: (kind: Kind) => tables[kind],
  /** Icons that are already on the screen change only when they render again. */
  load(kind: Kind, table: IconTable) {
    const viewBox = {...tables[kind].viewBox, ...table.viewBox}
    tables[kind] = {...tables[kind], ...table, viewBox}
  },
}
