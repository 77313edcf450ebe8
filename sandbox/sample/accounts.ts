/** The two accounts that every session finds. Any other number gets an empty one at its first login. */
export const mobiles = {shopper: '19900001234', employee: '19900005678'}

/** Of both. */
export const PASSWORD = 'sandbox123'
