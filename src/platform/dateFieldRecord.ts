export interface DateFieldProps {
  value?: Date;
  /** Not called when the user closes the picker without a choice. */
  onChange(date: Date): void;
  min?: Date;
  max?: Date;
  /** The time of day is chosen too. */
  withTime?: boolean;
  label?: string;
  /** Browsers only: phones open a picker of their own. */
  onFocus?: () => void;
  onBlur?: () => void;
  name?: string;
  testID?: string;
}
