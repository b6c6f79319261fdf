import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { FormFieldDescriptor } from '#/core/forms/form-description';
import { DynamicForm } from '#/ui/forms/DynamicForm';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';

export const title = 'A form from its description';
export const group = 'Forms';
export const caption = 'Fields as the operator’s configuration lists them';

const field = (
  component: FormFieldDescriptor['component'],
  id: string,
  label: string,
  more: Partial<FormFieldDescriptor> = {},
): FormFieldDescriptor => ({ component, id, name: id, label, ...more });

const fields = [
  field('field_group', 'name', '', {
    fields: [field('text', 'firstName', 'labels.firstName'), field('text', 'lastName', 'labels.lastName')],
  }),
  field('password', 'password', 'labels.password'),
  field('select', 'gender', 'labels.gender', { optionsProp: 'gender' }),
  field('field_group', 'town', '', {
    fields: [field('text', 'city', 'labels.city'), field('text', 'zip', 'labels.zipCode')],
  }),
  field('phone', 'phone', 'labels.phoneNumber'),
];

const list = {
  gender: [
    { label: 'Female', value: 'F' },
    { label: 'Male', value: 'M' },
  ],
};

export function Example() {
  const [formData, setFormData] = useState<Record<string, string>>({ firstName: 'Ada', gender: 'F' });
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <DynamicForm
        fields={fields}
        formData={formData}
        errors={{ lastName: 'errors.lastNameRequired', zip: 'errors.zipCodeRequired' }}
        list={list}
        onFieldValueChange={(name, value) => setFormData((others) => ({ ...others, [name]: value }))}
        validateField={() => {}}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: AppColors.background },
  content: { padding: DEFAULT_HORIZONTAL_PADDING, gap: scale(16) },
});
