import type {StoredKey} from '../storage/keys'

/** The tabs of a browser share the login and the storage. A phone shows the app only once. */
export interface OtherTabs {
  /** Called when another tab has written this text. */
  onWrite(key: StoredKey, listener: (text: string) => void): void
  /** Loads this tab again, at its address. */
  reload(): void
}
