/**
 * Sets no limit: `Math.min` with Infinity keeps the other width.
 */
export const getWidthLimit = () => Infinity
