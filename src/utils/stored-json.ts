/*
 * Awaits the text stored under a key, then parses it with a fallback.
 */
import {storage} from '@/platform/storage'
import type {StoredKey} from '@/platform/storage/keys'
import {readJson} from './json'

export const readStoredJson = async <Value>(key: StoredKey, fallback: Value) =>
  readJson(await storage.get(key), fallback)
