import {tidy} from '@/kit/text/tidy'

/** Nicknames have at most 30 letters. A longer name would push away the text after it. */
const MOST_LETTERS = 30

export const shortName = (name?: string | null, most = MOST_LETTERS) =>
  Array.from(tidy(name ?? '', 1))
    .slice(0, most)
    .join('')
