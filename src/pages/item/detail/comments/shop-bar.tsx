/**
 * Adds no element where it is placed, since it returns null.
 */
export const ShopBar = () => null
