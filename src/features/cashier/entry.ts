export { withDpWdAvailabilityCheck } from './with-dp-wd-availability-check';
