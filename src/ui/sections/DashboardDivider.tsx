import { StyleSheet } from 'react-native';
import { Divider } from '#/ui/theme/Divider';
import { SECTION_INSET } from './section-sizes';

/** Closes a section. */
export const DashboardDivider = () => <Divider style={styles.line} />;

const styles = StyleSheet.create({ line: { marginHorizontal: SECTION_INSET } });
