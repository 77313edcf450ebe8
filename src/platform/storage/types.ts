import type {Keeper, StoredKey} from './keys'

/**
 * A missing key reads as null. No function here ever fails: a text that the phone can't write is kept until the app
 * ends.
 */
export interface Storage {
  get(key: StoredKey): Promise<string | null>
  set(key: StoredKey, text: string): Promise<void>
  remove(key: StoredKey): Promise<void>
  clearStorage(): Promise<void>
  getKeys(): Promise<readonly string[]>
  getMultiple<Key extends StoredKey>(keys: readonly Key[]): Promise<readonly [Key, string | null][]>
  setMultiple(pairs: readonly [StoredKey, string][]): Promise<void>
  removeMultiple(keys: readonly StoredKey[]): Promise<void>
  forget(...keepers: Keeper[]): Promise<void>
}

/** Each function may fail. */
export interface Disk {
  read(keys: readonly string[]): Promise<readonly (readonly [string, string | null])[]>
  write(pairs: readonly (readonly [string, string])[]): Promise<void>
  remove(keys: readonly string[]): Promise<void>
  getKeys(): Promise<readonly string[]>
}
