/** A text for the reader's language, with the Chinese one that shows when that language has none. */
export interface Message {
  id: string
  defaultMessage: string
}

export const message = (id: string, defaultMessage: string): Message => ({id, defaultMessage})
