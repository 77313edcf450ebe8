/** The accounts that every session finds. Any other number gets an empty one at its first login. */
export const mobiles = {
  shopper: '19900001234',
  employee: '19900005678',
  /** Whose orders wait at the stores' desks. */
  buyer: '19900004433',
}

/** Of the first two. */
export const PASSWORD = 'sandbox123'

/** Of every text message: none is sent here, so the captcha's picture tells it. */
export const SMS_CODE = '123456'
