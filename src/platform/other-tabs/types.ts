import type {StoredKey} from '../storage/keys'

/**
 * The tabs of a browser share the login and the storage. The browser also keeps pages that were left in memory, and Back
 * shows them again as they were. A phone shows the app only once.
 */
export interface OtherTabs {
  /**
   * Calls `fits` with the stored text when another tab has written or deleted it, and when this page comes back from the
   * browser's memory. If the answer is false, the page loads again at its address.
   */
  follow(key: StoredKey, fits: (text: string | null) => boolean): void
  /** Makes the browser forget the pages that it keeps in memory. */
  forgetPages(): void
}
