/**
 * Holds codes for invoices. `enterprise` is a number, the others texts.
 */
export const INVOICE_TYPE = {electronic: 'GENERAL', vat: 'PROFESSION'} as const

export const TITLE_TYPE = {person: 'PERSONAL', company: 'COMPANY', enterprise: 3} as const
