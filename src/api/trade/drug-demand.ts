import {post} from '../endpoint'

/** Asks for a medicine that is out of stock. */
export const needRegisterRequest = post('/api/trade/demand/create')

export const queryNeedRegisterRequest = post('/api/trade/demand/pageByUser')
