export const EarnButton = () => null
