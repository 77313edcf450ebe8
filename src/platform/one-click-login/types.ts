/** Codes of the login page's events. */
export const PAGE_CLOSED = 1
export const GOT_TOKEN = 6000
export const NO_TOKEN = 6001

/** What `init` answers when logins can begin. */
export const READY = 8000

export interface LoginEvent {
  code: number
  /** The token that proves the phone's number, or why there is none. */
  content?: string
  /** The carrier. */
  operator?: string
}

/** A view of the app that the login page shows too. */
export interface CustomView {
  customViewName: string
  /** x, y, width, height */
  customViewPoint: [number, number, number, number]
}

/**
 * Login with the phone's own number: its carrier vouches for it. The page that the person sees belongs to the carrier;
 * what happens there arrives as events.
 */
export interface OneClickLogin {
  /** `time`: milliseconds until it gives up. */
  init(options: {time: number; appKey: string; isProduction: boolean}): Promise<{code: number}>
  /** Fetches ahead what the page needs, so that it opens at once. */
  preLogin(timeout: number): Promise<unknown>
  isAvailable(): Promise<boolean>
  /** Gives back what ends the listening. */
  listen(listener: (event: LoginEvent) => void): () => void
  /** How the page looks when it opens next. */
  setPage(layout: object, customViews: CustomView[]): void
  /** Without `closesItself` the page stays until `closePage`. */
  openPage(closesItself: boolean): void
  closePage(): void
}
