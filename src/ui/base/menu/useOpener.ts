import { type ReactNode, useContext, useImperativeHandle, useRef } from 'react';
import type { PressableProps, View } from 'react-native';
import { FieldContext } from '../field/FieldContext';
import { useFieldProps } from '../field/useFieldProps';
import { wordsOf } from '../wordsOf';

/**
 * What makes a press target the opener of a list. With a label it is a field, whose value is the `chosen`; without one
 * it is a button that reads as what is chosen.
 */
export function useOpener(isOpen = false, chosen?: ReactNode): PressableProps & { ref: React.Ref<View> } {
  const opener = useRef<View>(null);
  const field = useContext(FieldContext);
  useImperativeHandle(field.focusTarget, () => ({ focus: () => opener.current?.focus() }));
  const fieldProps = useFieldProps();
  const common = { ref: opener, 'aria-expanded': isOpen, ...({ 'aria-haspopup': 'listbox' } as object) };
  return field.label
    ? { ...common, ...fieldProps, role: 'combobox', accessibilityValue: { text: wordsOf(chosen) } }
    : { ...common, role: 'button' };
}
