export { accountStackKYCGroup } from './kyc-group';
