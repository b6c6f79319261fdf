export { DashboardAhead } from './DashboardAhead';
