/** Returns undefined if the lazy page's file can run without the shared script. */
export type LoadSharedFor = (file?: string) => Promise<void> | undefined

/** Home calls this when its content is drawn, so that the next page opens at once. */
export type LoadSharedWhenIdle = () => void

/** The page that people open most often. Its file is loaded right after the shared script. */
export type SetNextPage = (load: () => Promise<unknown>) => void
