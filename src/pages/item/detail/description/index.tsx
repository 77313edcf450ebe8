export const Description = () => null
