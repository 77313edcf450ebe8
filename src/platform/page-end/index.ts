/**
 * Outside a browser no page ends, so the answer stays no and there is no listener to remove.
 */
export const watchPageEnd = () => ({hasBegun: () => false, stop() {}})
