/**
 * Splits a text into lower-case words, as `includesAll` needs them.
 */
export const wordsOf = (text?: string | null) => (text ?? '').toLowerCase().split(/\s+/).filter(Boolean)

export const includesAll = (text: string, words: string[]) => words.every((word) => text.toLowerCase().includes(word))
