/*
 * Binds five POST endpoints that load, search and rebuild trees, each splitting its payload
 * between the query string and a common set of body fields.
 */
import {post} from '../endpoint'

/**
 * All five endpoints share this one array, so a name added here is listed for each of them.
 */
const body = ['condition', 'frontendContext', 'queryValues', 'result', 'search']

export const postApiPellmarContainerTreeLoad = post('/api/pellmar/container/tree/load', {
  payloadIn: {query: ['dataActionKey', 'modelKey', 'parentField', 'parentId'], body},
})
export const postApiPellmarContainerTreeLoadIds = post('/api/pellmar/container/tree/load/ids', {
  payloadIn: {query: ['dataActionKey', 'ids', 'modelKey', 'parentField'], body},
})
/**
 * The parent is called `recordParentId` here, but `parentId` in the plain load.
 */
export const postApiPellmarContainerTreeReverseBuild = post('/api/pellmar/container/tree/reverse-build', {
  payloadIn: {query: ['dataActionKey', 'modelKey', 'parentField', 'recordParentId'], body},
})
export const postApiPellmarContainerTreeReverseBuildPath = post('/api/pellmar/container/tree/reverse-build-path', {
  payloadIn: {query: ['dataActionKey', 'id', 'limit', 'modelKey', 'parentField'], body},
})
export const postApiPellmarContainerTreeSearch = post('/api/pellmar/container/tree/search', {
  payloadIn: {query: ['dataActionKey', 'leafOnly', 'modelKey', 'parentField', 'searchText'], body},
})
