import { useContext } from 'react';
import type { AccessibilityProps } from 'react-native';
import { FieldContext } from './FieldContext';

/** What ties a control to its label and to the words about what is wrong. */
export function useFieldProps(ownLabel?: string): AccessibilityProps {
  const { labelId, notesId, label, error, isInvalid, isRequired } = useContext(FieldContext);
  return {
    'aria-label': ownLabel ?? label,
    'aria-labelledby': ownLabel ? undefined : labelId,
    accessibilityHint: error,
    // Browsers only.
    ...{ 'aria-describedby': notesId, 'aria-invalid': isInvalid || undefined, 'aria-required': isRequired },
  };
}
