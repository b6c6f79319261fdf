import { StyleSheet, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import type { RegistrationField } from '#/api/platform-layer/registration';
import { errorText } from '#/core/forms/error-text';
import { ErrorHelperText } from '#/ui/inputs/ErrorHelperText';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_BORDER_WIDTH } from '#/ui/theme/sizes';
import { getGroupErrorID } from '../fields/field-props';
import { useRegistrationErrors } from '../form/registration-form';
import { calculateFieldsPositions, getCellStyles, getCorners } from './group-layout';
import { VexaInputField } from './VexaInputField';

const LINES = { width: DEFAULT_BORDER_WIDTH, radius: DEFAULT_BORDER_RADIUS };

/** Fields that belong together, as one block with their errors below it. */
export function VexaInputGroup({ fields }: { fields: readonly RegistrationField[] }) {
  const errors = useRegistrationErrors();
  const rows = calculateFieldsPositions(fields);
  const wrong = fields.filter(({ providerFieldName }) => errors[providerFieldName]);
  return (
    <Animated.View layout={LinearTransition}>
      {rows.map((cells, row) => (
        <View key={cells[0]?.field.providerFieldName} style={styles.row}>
          {cells.map(({ field, flexBasis }, column) => {
            const look = getCellStyles(getCorners(rows, row, column), LINES);
            return (
              <View
                key={field.providerFieldName}
                style={[styles.cell, look.cell, { width: `${flexBasis}%` }]}
              >
                <VexaInputField field={field} isGroupField style={look.field} />
              </View>
            );
          })}
        </View>
      ))}
      {wrong.map((field) => (
        <ErrorHelperText
          key={field.providerFieldName}
          nativeID={getGroupErrorID(field)}
          helperText={`• ${errorText(errors[field.providerFieldName])}`}
        />
      ))}
      {wrong.length === 0 && <ErrorHelperText />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: {
    overflow: 'hidden',
    borderColor: AppColors.background,
    backgroundColor: AppColors.inputBackground,
  },
});
