export { default as EvilIcons } from '@expo/vector-icons/EvilIcons';
