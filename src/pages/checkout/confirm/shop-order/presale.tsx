/** When the balance can be paid, and when the goods are sent. */
export const PresaleTip = () => null
