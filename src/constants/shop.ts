export const SHOP_TYPE = {o2o: 'O2O', b2c: 'B2C', bbc: 'BBC', pos: 'POS'} as const

/** The `tradeType` of a shop that sells from abroad. */
export const CROSS_BORDER = 'CROSS-BORDER'
