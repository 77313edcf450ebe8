export const CouponBar = () => null
