/** A `scene`: back from another mini program. */
export const FROM_MINI_PROGRAM = 1038

/** How the mini program has come to the front. */
export interface AppShown {
  /** WeChat's number for the way. */
  scene?: number
  referrerInfo?: {
    /** The mini program that was left. */
    appId?: string
    /** What it tells. */
    extraData?: unknown
  }
}

/** WeChat, where it runs the app as a mini program. */
export interface MiniProgramHost {
  /** Answers with a code for which the backend learns who the person is. */
  login(): Promise<string>
  /**
   * Gives back what ends the listening. If the phone had ended this mini program while the person was in another one, the
   * first listener hears of their return at once.
   */
  onAppShow(listener: (shown: AppShown) => void): () => void
  /** Opens another mini program. It ends when that one shows. */
  navigateToMiniProgram(target: {appId: string; path: string; envVersion: 'trial' | 'release'}): Promise<void>
  /** Back to the mini program that has opened this one. */
  navigateBackMiniProgram(told: {extraData: object}): Promise<void>
}
