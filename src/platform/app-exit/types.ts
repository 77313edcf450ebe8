/** Ends the app. Whoever comes back to it finds it freshly started. */
export type ExitApp = () => void
