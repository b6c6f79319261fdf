export { default as IonIcons } from '@expo/vector-icons/Ionicons';
