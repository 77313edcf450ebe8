/** The states in which a presale has come to its second step, its third one, and its end. */
const REACHED = [
  ['PENDING_BALANCE'],
  ['UN_DELIVERY', 'PENDING_RECEIVE_ORDER', 'PENDING_PICK', 'PICKING', 'PENDING_DELIVER', 'PENDING_CARRIER_ACCEPT'],
  [
    'PENDING_CARRIER_PICK',
    'CARRIER_DELIVERING',
    'DELIVERING',
    'PENDING_SELF_DELIVER',
    'PARTIAL_DELIVERY',
    'UN_RECEIVED',
    'PARTIAL_RECEIVED',
    'COMPLETE',
    'REVERSING',
  ],
]

/** The backend writes some states as numbers. In these an order shows no steps. */
export const hasSteps = (status: string | null | undefined) => ![500, 502, 505].includes(Number(status))

/** Deposit, balance and delivery, counted from 0. Of an order that has ended without them none is reached. */
export const stepOf = (status: string | null | undefined) =>
  status === 'CLOSED' || status === 'CANCEL_ALL' ? -1 : REACHED.findIndex((states) => states.includes(status ?? '')) + 1
