export interface Links {
  /**
   * Whether the phone has something that opens the address, such as the app behind "weixin://". It tells only of
   * schemes that app.json names: for iOS in `LSApplicationQueriesSchemes`, for Android with "android-queries".
   */
  canOpen(url: string): Promise<boolean>
  /** Hands the address to the browser, the dialler or another app. */
  open(url: string): Promise<void>
  /** The link that started the app, or null. */
  getFirst(): Promise<string | null>
  /** Hears the links that reach the app while it runs. Gives back what ends the listening. */
  onOpen(listener: (url: string) => void): () => void
  /** Hears that the person is back from another app or the browser. Gives back what ends the listening. */
  onReturn(listener: () => void): () => void
}
