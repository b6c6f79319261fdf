export { UnavailablePage as ConfiguredRegistration } from '#/ui/errors/UnavailablePage';
