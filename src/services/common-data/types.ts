/**
 * What pages share for as long as the app runs. A slot's owner adds its type, in its own file:
 * `declare module '@/services/common-data/types' { interface CommonData { cartCount: number } }`
 */
export interface CommonData {}

export type Slot = keyof CommonData & string

/** A slot without a value reads as undefined, which is not the same as null. */
export type Value<Key extends Slot> = CommonData[Key] | undefined

export interface Refresh {
  /** Writes a slot: null, false, 0 and the empty text are values too. */
  <Key extends Slot>(key: Key, value: CommonData[Key] | ((now: Value<Key>) => CommonData[Key])): Promise<void>
  /** Asks the backend again. */
  <Key extends Slot>(keys: Key | readonly Key[]): Promise<Partial<CommonData>[]>
}
