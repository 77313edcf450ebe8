/** In the points mall: what the buyer has, and what it takes off. */
export const PointsCard = () => null
