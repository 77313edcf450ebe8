/** Every session has these accounts. Any other number gets an empty account at its first login. */
export const mobiles = {
  shopper: '19900001234',
  employee: '19900005678',
  /** This buyer's orders wait at the stores' desks. */
  buyer: '19900004433',
}

export const PASSWORD = 'sandbox123'

/** The code of every text message. None is sent, so the captcha's picture shows it. */
export const SMS_CODE = '123456'
