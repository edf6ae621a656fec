/*
 * Builds `TimePicker` through `placeholder`. The value may come as a date, number or string, but
 * `onChange` hands back a `Date`.
 */
import { placeholder } from '../pending';

export interface TimePickerProps {
  value?: Date | number | string;
  onChange?(value: Date): void;
  stepValue?: number;
  stepUnit?: 'hour' | 'minute';
  minuteEditable?: boolean;
  testID?: string;
}

export const TimePicker = placeholder<TimePickerProps>('atoms/TimePicker');
