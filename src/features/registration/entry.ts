export { useStatesList } from './countries';
export { getRegistrationLang } from './payload/languages';
