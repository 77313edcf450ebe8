/**
 * Cleans a mobile number that was pasted, or filled in by the phone: "+86 199 0000 1234" → "19900001234". Only a whole
 * number loses the country code, because numbers such as 18612345678 begin with "86" while their first digit is missing.
 */
export const toMobile = (text = '') => text.replace(/\D/g, '').replace(/^86(?=1\d{10}$)/, '')
