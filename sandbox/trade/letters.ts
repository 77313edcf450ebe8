/*
 * Appends an unread letter with a new id, as a service letter unless another type is passed.
 */
import {LETTER_TYPE, type Letter} from '../records/letters'
import type {User} from '../records/users'
import {newId} from '../service'

export const sendLetter = (
  user: User,
  letter: Omit<Letter, 'id' | 'typeId' | 'isRead'>,
  typeId = LETTER_TYPE.service,
) => user.letters.push({id: newId(), typeId, isRead: false, ...letter})
