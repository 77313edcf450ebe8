export interface Links {
  /**
   * Whether the phone has an app for the address, such as for "weixin://". Phones answer only for schemes that app.json
   * names: for iOS in `LSApplicationQueriesSchemes`, for Android with "android-queries".
   */
  canOpen(url: string): Promise<boolean>
  open(url: string): Promise<void>
  /**
   * Opens another site in a window of its own. Only browsers have this, because a site may refuse to show in a frame. If
   * the browser has only one window, the site takes the app's place. With `showInApp`, that is called instead.
   *
   * If the browser blocks the window, the person is asked first, and `isStillWanted` is called before the question and
   * after the answer. The result is false if the site doesn't show outside of the app.
   */
  openSite?(url: string, isStillWanted?: () => Promise<boolean>, showInApp?: () => void): Promise<boolean>
  getFirst(): Promise<string | null | undefined>
  /** Whether the browser has loaded an open page again. This isn't so if somebody has typed an address. */
  isReload(): boolean
  onOpen(listener: (url: string) => void): () => void
  /** Called when the person comes back from another app or the browser, with the milliseconds that they were away. */
  onReturn(listener: (awayMs: number) => void): () => void
}
