/** The states in which a presale has reached its second step, its third step and its end. */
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

/** The backend writes some states as numbers. Orders in these states show no steps. */
export const hasSteps = (status: string | null | undefined) => ![500, 502, 505].includes(Number(status))

/**
 * The step that a presale has reached: 0 is the deposit, 1 the balance and 2 the delivery. A closed or cancelled order
 * gives -1.
 */
export const stepOf = (status: string | null | undefined) =>
  status === 'CLOSED' || status === 'CANCEL_ALL' ? -1 : REACHED.findIndex((states) => states.includes(status ?? '')) + 1
