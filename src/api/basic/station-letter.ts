import {get, path, post, put} from '../endpoint'

export const getApiBasicNoticeStationLetterCount = get('/api/basic/notice/station-letter/count')
export const getApiBasicNoticeStationLetterGroup = get('/api/basic/notice/station-letter/group')
export const getApiBasicNoticeStationLetterPage = get('/api/basic/notice/station-letter/page')
export const putApiBasicNoticeStationLetterReadById = ({id}: {id: number}) =>
  put(path`/api/basic/notice/station-letter/read/${id}`)
export const putApiBasicNoticeStationLetterReadAll = put('/api/basic/notice/station-letter/read-all')
export const postApiBasicNoticeSend = post('/api/basic/notice/send')
