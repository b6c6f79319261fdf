export { dropBonus } from './bonuses/drop-bonus';
