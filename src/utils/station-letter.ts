import {MESSAGE_BUSINESS_TYPE} from '@/constants/content'
import {readJson} from './json'

interface StationLetter {
  /** JSON of a `LetterContent`. */
  content?: string | null
}

interface LetterContent {
  /** This title replaces the letter's own. */
  title?: string
  businessType?: string
  /** The page behind the letter: a path of the app, or a web address. */
  targetUrl?: string
  noticeTemplate?: {
    content?: string
    cover?: string
    noticeTemplateMapping?: {occupyName: string; value: string}[] | null
  } | null
}

/**
 * Merges a letter of the message centre with the fields in its `content`. `getTemplateValue` reads a value of its text
 * template.
 */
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

/** Whether a letter is about an article that the user has written, or about a comment on one. */
export const isAboutArticle = (letter: StationLetter) =>
  ABOUT_ARTICLES.includes(unpackLetter(letter).message.businessType)

/** Replaces "{name}" with `values.name`. Names without a value stay as they are. */
export const formatTemplateMessage = (template: string, values: Record<string, unknown>) =>
  template.replace(/\{\s*([^{}\s]+)\s*\}/g, (place, name: string) =>
    Object.hasOwn(values, name) ? String(values[name] ?? '') : place,
  )
