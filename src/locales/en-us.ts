/** Texts by id. An id without a text here shows the Chinese one that its call site gives. */
export const messages: Record<string, string> = {}
