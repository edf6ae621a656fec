export interface TimePickerProps {
  value?: Date | number | string;
  /** Not called when somebody leaves the picker without a choice. */
  onChange?(value: Date): void;
  /** The step of the buttons up and down, on the website. */
  stepValue?: number;
  stepUnit?: 'hour' | 'minute';
  /** False keeps the minutes as they are, on the website. */
  minuteEditable?: boolean;
  testID?: string;
}
