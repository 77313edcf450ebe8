import type {StationLetter, StationLetterGroup} from '@/api/basic/station-letter'
import {picture} from '../pictures'
import type {Letter, LetterType} from '../records/letters'

export const stationLetter = ({id, at, isRead, title, ...rest}: Letter): StationLetter => ({
  id,
  updatedAt: at,
  isRead,
  title,
  content: JSON.stringify({
    id: 500_000 + rest.typeId, // of the notice that the letter was made from
    noticeTemplate: {
      content: rest.text,
      cover: rest.cover,
      noticeTemplateMapping: rest.articleId ? [{occupyName: 'POST_ID', value: String(rest.articleId)}] : [],
    },
    businessType: rest.businessType,
    targetUrl: rest.targetUrl,
  }),
})

export const newestFirst = (letters: Letter[]) => letters.toSorted((a, b) => b.at - a.at)

export function letterGroup({id, name, mark, hue}: LetterType, letters: Letter[]): StationLetterGroup {
  const own = newestFirst(letters.filter(({typeId}) => typeId === id))
  return {
    id,
    name,
    icon: picture.entrance(mark, hue),
    unReadCount: own.filter(({isRead}) => !isRead).length,
    latest: own[0] && stationLetter(own[0]),
  }
}
