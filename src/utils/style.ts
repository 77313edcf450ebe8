import {themes} from '@/constants/themes'
import {stylesheet} from '@/kit/theme/stylesheet'
import {ThemeManager} from '@/kit/theme'
import type {Checked, Definition, KitVariable, SheetOf} from '@/kit/theme'

export {themes}

ThemeManager.inject(themes)

export type Token = KitVariable | keyof typeof themes

/**
 * A screen's styles. Texts that begin with "$" name a token of the theme; a misspelt one does not compile.
 * Call it once in a `style.ts`, never while drawing.
 */
export function createStyle<const Styles extends Definition>(definition: Styles & Checked<Styles, Token>) {
  return stylesheet.create(definition) as SheetOf<Styles>
}
