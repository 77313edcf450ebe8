import type {Letter} from '../records/letters'
import type {User} from '../records/users'
import {newId} from '../service'

export const sendLetter = (user: User, letter: Pick<Letter, 'title' | 'text' | 'targetUrl' | 'at'>, typeId = 5) =>
  user.letters.push({id: newId(), typeId, isRead: false, ...letter})
