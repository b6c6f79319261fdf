export { HallOfFameWidget } from './HallOfFameWidget';
export { PromoHallOfFameWidget } from './PromoHallOfFameWidget';
export { UserDashboardHallOfFame } from './UserDashboardHallOfFame';
export { HallOfFameWidgetVariant } from './widget-settings';
