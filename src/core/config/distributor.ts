import { applicationId } from '#/platform/device';

/** The mobile app configuration has a section for each distributor. */
export const APP_DISTRIBUTOR = applicationId.includes('.canada') ? 'main_canada' : 'main';
