/** Tells the browser which language the page speaks, for its screen readers and fonts. */
export type SetPageLanguage = (tag: string) => void
