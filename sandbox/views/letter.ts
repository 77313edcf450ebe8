/*
 * Turns stored letters into the station letters and letter groups that the API types describe. A
 * group takes the letters of its own type from the full list, sorts them newest first and renders
 * only the first one. The details of a letter travel as a JSON string inside content, so whoever
 * shows it has to parse that string first.
 */
import type {StationLetter, StationLetterGroup} from '@/api/basic/station-letter'
import {picture} from '../pictures'
import type {Data} from '../records'
import type {Letter, LetterType} from '../records/letters'
import {articleRecord, writerOf} from './article'

function fieldsOf(data: Data, {articleId, senderId}: Letter) {
  const article = data.articles.find(({id}) => id === articleId)
  const sender = writerOf(data, senderId)
  const fields = {
    POST_ID: articleId,
    POST_IMAGE: article && articleRecord(article).headImageUrl,
    NICK_NAME: sender.nickname,
    AVATAR: sender.avatar,
  }
  // A missing value, such as the image of an article that isn't found, becomes an empty string, so
  // each value is text.
  return Object.entries(fields).map(([occupyName, value]) => ({occupyName, value: String(value ?? '')}))
}

export const stationLetter = (data: Data, letter: Letter): StationLetter => {
  const {id, at, isRead, title, ...rest} = letter
  return {
    id,
    updatedAt: at,
    isRead,
    title,
    content: JSON.stringify({
      id: 500_000 + rest.typeId, // The id of the notice from which the letter was made.
      noticeTemplate: {
        content: rest.text,
        cover: rest.cover,
        noticeTemplateMapping: rest.articleId ? fieldsOf(data, letter) : [],
      },
      businessType: rest.businessType,
      targetUrl: rest.targetUrl,
    }),
  }
}

export const newestFirst = (letters: Letter[]) => letters.toSorted((a, b) => b.at - a.at)

export function letterGroup(data: Data, {id, name, mark, hue}: LetterType, letters: Letter[]): StationLetterGroup {
  // Without letters of this type own is empty: the count is 0 and latest is undefined.
  const own = newestFirst(letters.filter(({typeId}) => typeId === id))
  return {
    id,
    name,
    icon: picture.entrance(mark, hue),
    unReadCount: own.filter(({isRead}) => !isRead).length,
    latest: own[0] && stationLetter(data, own[0]),
  }
}
