import {get, path, post, remove} from '../endpoint'

export const getApiBasicInvoiceList = get('/api/basic/invoice/list')
export const postApiBasicInvoiceSave = post('/api/basic/invoice/save')
export const deleteApiBasicInvoiceDeleteById = ({id}: {id: number}) => remove(path`/api/basic/invoice/delete/${id}`)
