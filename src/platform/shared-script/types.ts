/** Loads what lazy pages share, which that file must wait for. Nothing for a file that can run without it. */
export type LoadSharedFor = (file?: string) => Promise<void> | undefined

/** Home calls it when its content stands, so that the next page opens without a wait. */
export type LoadSharedWhenIdle = () => void

/** Names the page that people open most: what it needs is loaded right after the shared file. */
export type SetNextPage = (load: () => Promise<unknown>) => void
