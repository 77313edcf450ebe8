/**
 * Does nothing on a phone, where no browser takes the swipes.
 */
export function refuseScrolls() {}
