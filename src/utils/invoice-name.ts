interface Invoiced {
  title?: string | null | undefined
  company?: string | null | undefined
}

/** The name to which an invoice is made out. A person's stands in `title`, and a company's in `company`. */
export const invoiceNameOf = ({title, company}: Invoiced) => title || company || ''
