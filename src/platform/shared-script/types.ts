/**
 * Loads the shared script, which must run before a lazy page's file. Returns undefined if that file can run without it.
 */
export type LoadSharedFor = (file?: string) => Promise<void> | undefined

/**
 * Loads the shared script in advance, so that the next page opens at once. Home calls this when its content is drawn.
 */
export type LoadSharedWhenIdle = () => void

/** Names the page that people open most often. Its file is loaded right after the shared script. */
export type SetNextPage = (load: () => Promise<unknown>) => void
