export { default as FeatherIcon } from '@expo/vector-icons/Feather';
