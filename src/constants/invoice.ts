export const INVOICE_KIND = {electronic: 'GENERAL', vat: 'PROFESSION'} as const

export const INVOICE_TYPE = {person: 'PERSONAL', company: 'COMPANY', enterprise: 3} as const
