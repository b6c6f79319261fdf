import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { PickDate } from './types';

export const pickDate: PickDate = ({ title, value, earliest, latest, confirmLabel, cancelLabel, color }) =>
  new Promise((resolve, reject) => {
    DateTimePickerAndroid.open({
      mode: 'date',
      title,
      value,
      minimumDate: earliest,
      maximumDate: latest,
      positiveButton: { label: confirmLabel, textColor: color },
      negativeButton: { label: cancelLabel, textColor: color },
      onChange: ({ type }, date) => resolve(type === 'set' ? date : undefined),
      onError: reject,
    });
  });
