/** Returns undefined if the lazy page's file can run without the shared script. */
export type LoadSharedFor = (file?: string) => Promise<void> | undefined

/** Says how the file of a page is loaded. */
export type SetPageFile = (page: string, load: () => Promise<unknown>) => void

/**
 * Call this when the content of a page is drawn, with the page that people mostly open from there. That one then opens
 * at once.
 */
export type LoadWhenIdle = (nextPage: string) => void
