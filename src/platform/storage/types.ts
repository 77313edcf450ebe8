/** Texts kept on the phone. Nothing is added to keys or values; an absent key reads as null. */
export interface Storage {
  get(key: string): Promise<string | null>
  set(key: string, text: string): Promise<void>
  remove(key: string): Promise<void>
  clearStorage(): Promise<void>
  getKeys(): Promise<readonly string[]>
  getMultiple(keys: readonly string[]): Promise<readonly [string, string | null][]>
  setMultiple(pairs: [string, string][]): Promise<void>
  removeMultiple(keys: readonly string[]): Promise<void>
}
