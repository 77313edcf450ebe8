/** Ends the app. When the person opens it again, it starts from the beginning. */
export type ExitApp = () => void
