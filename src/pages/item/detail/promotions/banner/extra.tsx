export const PromotionExtra = () => null
