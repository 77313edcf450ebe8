/** Texts by id. An id without a text here shows what its call site gives. */
export const messages: Record<string, string> = {}
