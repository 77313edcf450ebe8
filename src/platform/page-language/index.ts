/** Tells the browser which language the page speaks, for its screen readers and fonts. A phone needs no telling. */
export function setPageLanguage(_tag: string) {}
