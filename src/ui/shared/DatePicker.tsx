import { StyleSheet, View } from 'react-native';
import { DateField } from '@/platform/DateField';
import { COLORS_PALETTE } from '../base/palette';

export interface DatePickerProps {
  name?: string;
  value?: Date | number | string;
  onChange?(value: Date | undefined): void;
  minDate?: Date;
  maxDate?: Date;
  showTimeSelect?: boolean;
  fullWidth?: boolean;
  testID?: string;
}

/** A field for a day, with `showTimeSelect` for a day and a time. */
export const DatePicker = ({
  name,
  value,
  onChange,
  minDate,
  maxDate,
  showTimeSelect,
  fullWidth,
  testID,
}: DatePickerProps) => (
  <View style={[styles.field, fullWidth && styles.wide]}>
    <DateField
      testID={testID}
      name={name}
      value={value === undefined || value === '' ? undefined : new Date(value)}
      min={minDate}
      max={maxDate}
      withTime={showTimeSelect}
      onChange={date => onChange?.(date)}
    />
  </View>
);

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    minWidth: 220,
    height: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: COLORS_PALETTE.gray200,
    borderRadius: 4,
    backgroundColor: COLORS_PALETTE.white,
  },
  wide: { alignSelf: 'stretch' },
});
