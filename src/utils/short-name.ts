import {tidy} from '@/kit/text/tidy'

/** No nickname is longer. An endless name would push away what is said after it. */
const MOST_LETTERS = 30

/** For a name within a sentence. */
export const shortName = (name?: string | null) =>
  Array.from(tidy(name ?? '', 1))
    .slice(0, MOST_LETTERS)
    .join('')
