import type {Keeper, StoredKey} from './keys'

/**
 * Texts kept on the phone. Nothing is added to keys or values; an absent key reads as null. None of it ever fails: what the
 * phone can't write counts until the app ends.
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
  /** Removes all that is kept for these. */
  forget(...keepers: Keeper[]): Promise<void>
}

/** Where the phone keeps them. Any of it may fail. */
export interface Disk {
  read(keys: readonly string[]): Promise<readonly (readonly [string, string | null])[]>
  write(pairs: readonly (readonly [string, string])[]): Promise<void>
  remove(keys: readonly string[]): Promise<void>
  getKeys(): Promise<readonly string[]>
}
