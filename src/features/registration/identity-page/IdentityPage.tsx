export { UnavailablePage as IdentityPage } from '#/ui/errors/UnavailablePage';
