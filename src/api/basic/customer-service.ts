import {post} from '../endpoint'

export const postApiGetSynchronizationInfo = post('/api/item/customerService/getSynchronizationInfo')
