/**
 * Holds the default calling code, a number without plus sign, and a storage key.
 */
export const DEFAULT_AREA_CODE_MOBILE = {key: 'CN', value: 86}
export const AREA_STORAGE_KEY = 'countryCode'
