/**
 * The steps in display order; each name completes its message keys.
 */
export const steps = ['fillIn', 'consult', 'review', 'order', 'pay'] as const
