import type {Hue} from '../pictures/colours'

/** The ids of the letter types. */
export const LETTER_TYPE = {delivery: 1, offer: 2, article: 3, medicine: 4, service: 5}

export interface Letter {
  id: number
  typeId: number
  at: number
  isRead: boolean
  title: string
  /** HTML. */
  text: string
  cover?: string
  /** "COMMENT", "LIKE" and "OFFICIAL" letters are about an article that the user has written. */
  businessType?: string
  articleId?: number
  senderId?: number
  /** A path of the app, or a web address. */
  targetUrl?: string
}

/** `mark` names one of Phosphor's icons. */
export interface LetterType {
  id: number
  name: string
  mark: string
  hue: Hue
}
