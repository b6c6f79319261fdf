export { promotionTarget } from './open-promotion';
export { PromotionCard } from './PromotionCard';
