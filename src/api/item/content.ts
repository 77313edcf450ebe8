/*
 * Binds the paths for content files and launches to GET requests, naming no query or answer types,
 * so the defaults of `get` apply.
 */
import {get} from '../endpoint'

export const getApiItemContentFileListFilePath = get('/api/item/content/file/list-file-path')
export const getApiItemContentFilePageByType = get('/api/item/content/file/page-by-type')
export const getApiItemContentLaunchList = get('/api/item/content/launch/list')
export const getApiItemContentLaunchMatch = get('/api/item/content/launch/match')
export const getApiItemContentLaunchQuery = get('/api/item/content/launch/query')
