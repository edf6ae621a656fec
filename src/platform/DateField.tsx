/*
 * Lets the user choose a day in a way that depends on the phone. On iOS a button stands in until
 * there is a value, and pressing it already reports the first date; after that the compact picker
 * is the field. On Android the field is a text that opens the day dialog and, with withTime, the
 * time dialog after it.
 */
import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Pressable, StyleSheet, Text } from 'react-native';
import type { DateFieldProps } from './dateFieldRecord';
import { isIos } from './target';
import { localeOfDates, word } from './words';

/** A day, and with it a time if asked for, chosen with the phone's own pickers. */
export function DateField({ value, onChange, min, max, withTime, label, testID }: DateFieldProps) {
  const today = new Date();
  // Without a value the choice begins today, moved inside the limits: a max ten years ago gives
  // that max, a min next week gives that min.
  const start = value ?? (max && max < today ? max : min && min > today ? min : today);
  const limits = { minimumDate: min, maximumDate: max };
  // The picker of iPhones always shows a date: until one is chosen it isn't there, else what is seen would not count.
  if (isIos && !value)
    return (
      <Pressable testID={testID} role="button" aria-label={label} onPress={() => onChange(start)} style={styles.field}>
        <Text style={styles.text}>{word('choose_date')}</Text>
      </Pressable>
    );
  if (isIos)
    return (
      <DateTimePicker
        testID={testID}
        accessibilityLabel={label}
        value={start}
        mode={withTime ? 'datetime' : 'date'}
        display="compact"
        {...limits}
        onChange={(event, date) => event.type === 'set' && date && onChange(date)}
      />
    );

  const written = withTime ? value?.toLocaleString(localeOfDates()) : value?.toLocaleDateString(localeOfDates());
  // Android's dialogs ask for a day or a time, not both. The chosen day is the value here, so the
  // date that comes back holds both. Closing this second dialog drops the day as well, since
  // onChange has not been called yet.
  const pickTime = (day: Date) =>
    DateTimePickerAndroid.open({
      value: day,
      mode: 'time',
      onChange: (event, date) => event.type === 'set' && date && onChange(date),
    });
  const pickDay = () =>
    DateTimePickerAndroid.open({
      value: start,
      mode: 'date',
      ...limits,
      onChange: (event, day) => {
        if (event.type !== 'set' || !day) return;
        if (withTime) pickTime(day);
        else onChange(day);
      },
    });
  return (
    <Pressable testID={testID} role="button" aria-label={label} onPress={pickDay} style={styles.field}>
      <Text style={styles.text}>{written}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  field: { flex: 1, justifyContent: 'center' },
  text: { fontSize: 16, color: '#2F2839' },
});
