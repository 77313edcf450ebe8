/*
 * Serves the signed-in account's letters as a count of unread ones, as groups by type and as pages
 * with the newest first. Reading changes the letters themselves, so the next count reflects it.
 */
import {letterTypes} from '../sample/letters'
import {byId, page} from '../service'
import type {Service} from '../service'
import {letterGroup, newestFirst, stationLetter} from '../views/letter'

export const letters: Service = {
  'GET /api/basic/notice/station-letter/count': ({account}) => ({
    unReadCount: account.letters.filter(({isRead}) => !isRead).length,
  }),
  'GET /api/basic/notice/station-letter/group': ({data, account}) =>
    letterTypes.map((type) => letterGroup(data, type, account.letters)),
  'GET /api/basic/notice/station-letter/page': ({account, data, query: {typeId, businessType, no, size}}) => {
    // A businessType takes precedence, and typeId is then ignored. Query values arrive as text,
    // hence the conversion before typeId is compared.
    const found = newestFirst(
      account.letters.filter((letter) =>
        businessType ? letter.businessType === businessType : letter.typeId === Number(typeId),
      ),
    )
    return page(found, {pageNo: no, pageSize: size}, (letter) => stationLetter(data, letter))
  },
  'PUT /api/basic/notice/station-letter/read/:id': ({account, params}) => {
    byId(account.letters, params.id).isRead = true
    return true
  },
  'PUT /api/basic/notice/station-letter/read-all': ({account}) => {
    // This covers letters of each type, not just those of the group on screen.
    for (const letter of account.letters) letter.isRead = true
    return true
  },
}
