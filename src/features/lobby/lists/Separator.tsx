import { View } from 'react-native';

export const Separator = ({ width = 0, height = 0 }) => <View style={{ width, height }} />;
