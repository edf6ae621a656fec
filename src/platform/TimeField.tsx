import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { isIos } from './target';
import { localeOfDates } from './words';

interface TimeFieldProps {
  value?: Date;
  /** Not called when the user closes the picker without a choice. */
  onChange(time: Date): void;
  /** False on a clock of twelve hours. The iPhone's picker follows the phone. */
  is24Hour: boolean;
  color: string;
  backgroundColor: string;
  testID?: string;
}

/** A time of day, chosen with the phone's own picker. */
export function TimeField({ value, onChange, is24Hour, color, backgroundColor, testID }: TimeFieldProps) {
  const picker = {
    testID,
    value: value ?? new Date(),
    mode: 'time',
    is24Hour,
    minuteInterval: 5,
    onChange: (event: { type: string }, time?: Date) => {
      if (event.type === 'set' && time) onChange(time);
    },
  } as const;
  // The iPhone's picker is a field by itself.
  if (isIos)
    return (
      <View style={[styles.field, { backgroundColor }]}>
        <DateTimePicker {...picker} display="compact" />
      </View>
    );
  return (
    <Pressable
      role="button"
      onPress={() => DateTimePickerAndroid.open(picker)}
      style={[styles.field, { backgroundColor }]}
    >
      <Text style={[styles.time, { color }]}>{value?.toLocaleTimeString(localeOfDates()) ?? ''}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  field: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  time: { fontSize: 16 },
});
