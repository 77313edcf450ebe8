/** Milliseconds, as the backend writes dates. Days may be negative or parts of one. */
export const inDays = (days: number) => Date.now() + days * 24 * 60 * 60 * 1000
