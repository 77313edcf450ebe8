/**
 * Returns nothing, so callers can't wait for the exit, even where it runs asynchronously.
 */
export type ExitApp = () => void
