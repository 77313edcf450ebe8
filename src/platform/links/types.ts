export interface Links {
  /**
   * Whether the phone has an app for the address, such as for "weixin://". Phones answer only for schemes that app.json
   * names: for iOS in `LSApplicationQueriesSchemes`, for Android with "android-queries".
   */
  canOpen(url: string): Promise<boolean>
  /** Opens the address in the browser, the dialler or another app. */
  open(url: string): Promise<void>
  /** The link that has started the app. Null if the app was started by its icon. */
  getFirst(): Promise<string | null>
  /** Called with each link that is opened while the app runs. Returns a function that stops listening. */
  onOpen(listener: (url: string) => void): () => void
  /** Called when the person comes back from another app or the browser. Returns a function that stops listening. */
  onReturn(listener: () => void): () => void
}
