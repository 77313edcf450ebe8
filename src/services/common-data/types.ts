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
  /**
   * Asks the backend again. Answers what arrived, slot by slot, without those that are being asked for already.
   * A failure shows nothing: it leaves the slot as it is, or sets what its definition says.
   */
  <Key extends Slot>(keys: Key | readonly Key[]): Promise<Partial<CommonData>[]>
}

/** Where a slot's value comes from, if not from a page. */
export interface SlotDefinition<Key extends Slot> {
  initialData?: CommonData[Key]
  load?(): Promise<CommonData[Key]>
  /** The value after a failed request; without it a failure changes nothing. */
  onError?(error: unknown): Value<Key>
}

export type SlotDefinitions = {[Key in Slot]?: SlotDefinition<Key>}
