export const PromotionBar = () => null
