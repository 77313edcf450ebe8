import type {Writer} from '@/api/item/article'
import {tidy} from '@/kit/text/tidy'

/** No nickname is longer. An endless name would hide what is said after it. */
const MOST_LETTERS = 30

/** What others call somebody who writes. */
export function nameOf(writer?: Writer | null) {
  const [...letters] = tidy(writer?.nickname || writer?.username || '', 1)
  return letters.slice(0, MOST_LETTERS).join('')
}
