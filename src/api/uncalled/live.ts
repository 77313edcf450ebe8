import {get, post} from '../endpoint'

export const getApiLiveJobStreamSync = get('/api/live/job/stream/sync')
export const postApiLiveJobItemSync = post('/api/live/job/item/sync')
