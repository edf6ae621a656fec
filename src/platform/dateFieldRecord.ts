export interface DateFieldProps {
  value?: Date;
  /** Not called when the user closes the picker without a choice. */
  onChange(date: Date): void;
  min?: Date;
  max?: Date;
  /** The time of day is chosen too. */
  withTime?: boolean;
  label?: string;
  name?: string;
  testID?: string;
}
