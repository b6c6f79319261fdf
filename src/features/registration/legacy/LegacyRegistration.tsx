export { UnavailablePage as LegacyRegistration } from '#/ui/errors/UnavailablePage';
