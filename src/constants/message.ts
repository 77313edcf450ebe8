import type {MessageDescriptor} from 'react-intl'

type MessageId = NonNullable<MessageDescriptor['id']>

/** A text for the reader's language, with the Chinese one that shows when that language has none. */
export interface Message {
  id: MessageId
  defaultMessage: string
}

export const message = (id: MessageId, defaultMessage: string): Message => ({id, defaultMessage})
