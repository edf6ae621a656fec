/*
 * Shows one date entry in one of two settings: bare when a text field already surrounds it, or in
 * a frame of its own. Both ways end in the same entry, which turns the value it is given into a
 * `Date` and passes label and focus handlers from the surrounding field on to the platform's
 * control. The value stays with the caller, who hears of changes through `onChange`.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { DateField } from '@/platform/DateField';
import { ControlFrame } from '../base/field/ControlFrame';
import { FieldBox } from '../base/field/FieldBox';
import { FieldContext } from '../base/field/FieldContext';
import { VTextInputContext } from '../base/VTextInputContext';

export interface DatePickerProps {
  name?: string;
  /**
   * A number is read as ms since the epoch. Undefined and '' leave the field empty, but 0 is a
   * real moment, the start of 1970 in UTC.
   */
  value?: Date | number | string;
  onChange?(value: Date | undefined): void;
  minDate?: Date;
  maxDate?: Date;
  showTimeSelect?: boolean;
  fullWidth?: boolean;
  testID?: string;
}

/** A field for a day, with `showTimeSelect` for a day and a time. Inside a text field it is what that field holds. */
export function DatePicker({ fullWidth, ...entry }: DatePickerProps) {
  // Undefined means that no text field is around it; inside one, a second frame would be drawn
  // within the first.
  const isInField = useContext(VTextInputContext) !== undefined;
  if (isInField) return <DateEntry {...entry} />;
  return (
    <ControlFrame style={fullWidth ? undefined : styles.narrow}>
      <FieldBox height={48}>
        <DateEntry {...entry} />
      </FieldBox>
    </ControlFrame>
  );
}

function DateEntry({ name, value, onChange, minDate, maxDate, showTimeSelect, testID }: DatePickerProps) {
  const { label = translate('ui_date'), onFocus, onBlur } = useContext(FieldContext);
  return (
    <DateField
      testID={testID}
      name={name}
      label={label}
      value={value === undefined || value === '' ? undefined : new Date(value)}
      min={minDate}
      max={maxDate}
      withTime={showTimeSelect}
      onChange={date => onChange?.(date)}
      onFocus={onFocus}
      onBlur={onBlur}
    />
  );
}

const styles = StyleSheet.create({ narrow: { alignSelf: 'flex-start', minWidth: 220 } });
