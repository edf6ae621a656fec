export interface DateFieldProps {
  value?: Date;
  /** Not called when the user closes the picker without a choice. Browsers can also empty the field. */
  onChange(date: Date | undefined): void;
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
