/** Cleans a mobile number that was pasted, or filled in by the phone: "+86 199 0000 1234" → "19900001234" */
export const toMobile = (text = '') => text.replace(/\D/g, '').replace(/^86(?=1)/, '')
