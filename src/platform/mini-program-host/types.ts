/** The value of `scene` after a return from another mini program. */
export const FROM_MINI_PROGRAM = 1038

/** What WeChat reports when the mini program comes to the front. */
export interface AppShown {
  /** WeChat's number for how the mini program was opened. */
  scene?: number
  referrerInfo?: {
    /** The mini program from which the person comes back. */
    appId?: string
    /** The data that the other mini program hands over. */
    extraData?: unknown
  }
}

/** The functions of WeChat, for when it runs the app as a mini program. */
export interface MiniProgramHost {
  /** Returns a code. The backend asks WeChat with this code who the person is. */
  login(): Promise<string>
  /**
   * Returns a function that stops listening. The phone may end this mini program while the person is in another one.
   * Then the first listener is told of their return at once.
   */
  onAppShow(listener: (shown: AppShown) => void): () => void
  /** Opens another mini program. The promise resolves as soon as that one shows. */
  navigateToMiniProgram(target: {appId: string; path: string; envVersion: 'trial' | 'release'}): Promise<void>
  navigateBackMiniProgram(told: {extraData: object}): Promise<void>
}
