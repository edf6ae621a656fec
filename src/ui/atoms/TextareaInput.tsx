/*
 * Puts a multiline `TextEntry` into a `FormControl`, which gets the label, message and state,
 * while the props not picked out go to the entry. Typed text is passed to `setFieldValue` under
 * the entry's `name`; without a name it is not reported.
 */
import { FieldBox } from '../base/field/FieldBox';
import { FormControl } from '../base/field/FormControl';
import { TextEntry } from '../base/field/TextEntry';
import type { TextFieldProps } from '../base/props';

export interface TextareaInputProps extends Omit<TextFieldProps, 'support' | 'children' | 'type'> {
  /** Its height in lines. */
  rows?: number;
}

/**
 * Height of one line. The box adds 22 to the sum of the lines, so the default 3 rows give 3 * 24 +
 * 22 = 94.
 */
const LINE = 24;

/** Several lines of text in a form. */
export function TextareaInput({
  label,
  hasError,
  message,
  help,
  size,
  required,
  testID,
  inputTestID,
  setFieldValue,
  rows = 3,
  ...entry
}: TextareaInputProps) {
  return (
    <FormControl
      testID={testID}
      label={label}
      size={size}
      hasError={hasError}
      message={message}
      help={help}
      required={required}
    >
      <FieldBox height={rows * LINE + 22} isDisabled={entry.disabled}>
        <TextEntry
          {...entry}
          multiline
          numberOfLines={rows}
          testID={inputTestID}
          onChangeText={text => entry.name && setFieldValue?.(entry.name, text)}
        />
      </FieldBox>
    </FormControl>
  );
}
