export { default as MaterialCommunityIcon } from '@expo/vector-icons/MaterialCommunityIcons';
