/** The value of `scene` after a return from another mini program. */
export const FROM_MINI_PROGRAM = 1038

export interface AppShown {
  /** WeChat's number for how the mini program was opened. */
  scene?: number
  referrerInfo?: {
    appId?: string
    extraData?: unknown
  }
}

export interface MiniProgramHost {
  /** Returns a code with which the backend asks WeChat who the person is. */
  login(): Promise<string>
  /**
   * The phone may end this mini program while the person is in another one. Then the first listener is told of their
   * return at once.
   */
  onAppShow(listener: (shown: AppShown) => void): () => void
  /** Resolves as soon as the other mini program shows. */
  navigateToMiniProgram(target: {appId: string; path: string; envVersion: 'trial' | 'release'}): Promise<void>
  navigateBackMiniProgram(told: {extraData: object}): Promise<void>
}
