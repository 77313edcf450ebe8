import {writeFileSync} from 'node:fs'
import {app} from './app'
import {mark} from './draw'
import {glyphs} from './glyphs'
import {home} from './home'
import {kit} from './kit'
import {noData} from './no-data'
import {tabs} from './tabs'

// Writes each table of icons as a module of paths. An icon is the name of a drawing, or a list of paths that lie over
// one another.

type Icon = string | {d: string; fill?: string}[]

const modules: Record<string, Record<string, Icon | Record<string, string>>> = {
  'src/kit/icon/icons.ts': kit,
  'src/kit/icon/glyphs.ts': glyphs,
  'src/components/common/icon/icons.ts': app,
  'src/components/common/no-data/icons.ts': noData,
  'src/images/home/index.ts': home,
  'src/images/tab/index.ts': tabs,
}

for (const [file, table] of Object.entries(modules)) {
  const lines = Object.entries(table).map(([name, icon]) => {
    const value = typeof icon === 'string' ? [{d: mark(icon)}] : icon
    return `  ${JSON.stringify(name)}: ${JSON.stringify(value)},\n`
  })
  const note = '// Written by `npm run icons` from the tables in scripts/icons.\n\n// oxfmt-ignore\n'
  writeFileSync(file, `${note}export const icons = {\n${lines.join('')}}\n`)
}
