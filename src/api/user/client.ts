/*
 * Binds the endpoints that manage clients to the request helpers, six with a fixed path and one
 * whose path holds the client's id.
 */
import {get, path, post} from '../endpoint'

/**
 * `clientId` sits inside the path: "shop" gives `/api/client/admin/shop/info`.
 */
export const getApiClientAdminByClientIdInfo = ({clientId}: {clientId: string}) =>
  get(path`/api/client/admin/${clientId}/info`)
export const getApiClientAdminClients = get('/api/client/admin/clients')
export const postApiClientAdminCreate = post('/api/client/admin/create')
export const postApiClientAdminDestroy = post('/api/client/admin/destroy')
export const postApiClientAdminSecretAuth = post('/api/client/admin/secret/auth')
export const postApiClientAdminSecretUpdate = post('/api/client/admin/secret/update')
export const postApiClientAdminUpdate = post('/api/client/admin/update')
