// For the browser. A phone has all of the app's code with it.

export const loadSharedFor = (_file: string | undefined): Promise<void> | undefined => undefined

/** Home calls it when its content stands, so that the next page opens without a wait. */
export function loadSharedWhenIdle() {}
