/** The way to a medicine on prescription, from the form for the doctor to the payment. */
export const steps = ['fillIn', 'consult', 'review', 'order', 'pay'] as const
