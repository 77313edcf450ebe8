/** Splits a typed text into words. A search must find all of them, in any order. */
export const wordsOf = (text?: string | null) => (text ?? '').toLowerCase().split(/\s+/).filter(Boolean)

export const includesAll = (text: string, words: string[]) => words.every((word) => text.toLowerCase().includes(word))
