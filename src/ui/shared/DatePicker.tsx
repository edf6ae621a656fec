import { placeholder } from '../pending';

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

export const DatePicker = placeholder<DatePickerProps>('shared/DatePicker');
