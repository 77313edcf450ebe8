export const PAGE_CLOSED = 1
export const GOT_TOKEN = 6000
export const NO_TOKEN = 6001

/** The code that `init` answers if logins are possible. */
export const READY = 8000

export interface LoginEvent {
  code: number
  /** The token that proves the phone's number, or the reason why there is none. */
  content?: string
  /** The mobile carrier, such as "CM" for China Mobile. */
  operator?: string
}

/** A component of the app that the carrier's login page shows too. */
export interface CustomView {
  customViewName: string
  customViewPoint: [x: number, y: number, width: number, height: number]
}

/**
 * Login with the phone's own number, which the carrier confirms. The login page belongs to the carrier, and what
 * happens there arrives as events.
 */
export interface OneClickLogin {
  /** Whether this build has the service at all. Without it, the login isn't offered. */
  isInstalled(): boolean
  /** `time` is in milliseconds. */
  init(options: {time: number; appKey: string; isProduction: boolean}): Promise<{code: number}>
  preLogin(timeout: number): Promise<unknown>
  /** Whether the carrier can confirm the number now, which takes a SIM card and mobile data. */
  isAvailable(): Promise<boolean>
  listen(listener: (event: LoginEvent) => void): () => void
  /** Takes effect the next time that the login page opens. */
  setPage(layout: object, customViews: CustomView[]): void
  openPage(closesItself: boolean): void
  closePage(): void
}
