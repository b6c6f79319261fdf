export { ContactUs } from './ContactUs';
export { withInAppReviewListener } from './review/with-in-app-review-listener';
