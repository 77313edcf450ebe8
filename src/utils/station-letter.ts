import {MESSAGE_BUSINESS_TYPE} from '@/constants/content'
import {readJson} from './json'

interface StationLetter {
  /** JSON of a `LetterContent`. */
  content?: string | null
}

interface LetterContent {
  /** In place of the letter's own. */
  title?: string
  businessType?: string
  /** Where it leads: a path of the app, or a web address. */
  targetUrl?: string
  noticeTemplate?: {
    content?: string
    cover?: string
    noticeTemplateMapping?: {occupyName: string; value: string}[] | null
  } | null
}

/** A letter of the message centre with what its `content` holds, and the values that fill the places of its text. */
export function unpackLetter<Letter extends StationLetter>(letter: Letter) {
  const content = readJson<LetterContent>(letter.content, {})
  const message: Omit<Letter, keyof LetterContent> & LetterContent = {...letter, ...content}
  return {
    message,
    getTemplateValue: (name: string) =>
      [message.noticeTemplate?.noticeTemplateMapping].flat().find((field) => field?.occupyName === name)?.value,
  }
}

const ABOUT_ARTICLES: unknown[] = Object.values(MESSAGE_BUSINESS_TYPE)

/** Whether a letter tells what has become of a user's article, or of a comment on one. */
export const isAboutArticle = (letter: StationLetter) =>
  ABOUT_ARTICLES.includes(unpackLetter(letter).message.businessType)

/** Fills "{name}" with `values.name`. Places without a value stay as they are. */
export const formatTemplateMessage = (template: string, values: Record<string, unknown>) =>
  template.replace(/\{\s*([^{}\s]+)\s*\}/g, (place, name: string) =>
    Object.hasOwn(values, name) ? String(values[name] ?? '') : place,
  )
