export const PromotionBanner = () => null
