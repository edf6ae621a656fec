/*
 * Shows the chosen labels as one text in a field and lets entries be added or removed in a sheet.
 * `useChoice` supplies the current values; each press runs `toggle`, which stores the new list and
 * then reports it through `onSelect`.
 */
import type { ReactNode } from 'react';
import { inSeries } from '@/i18n/inSeries';
import { classStyle } from '../base/classStyle';
import { FormControl, type FormControlProps } from '../base/field/FormControl';
import { SheetSelect } from '../base/menu/SheetSelect';
import { useChoice } from '../base/useChoice';
import { wordsOf } from '../base/wordsOf';
import { renderFieldLabel } from './FieldLabel';

export interface MultiSelectProps<Value = unknown>
  extends Pick<FormControlProps, 'label' | 'size' | 'hasError' | 'message' | 'help'> {
  items: { value: Value; label: ReactNode }[];
  value?: Value[];
  onSelect?(values: Value[]): void;
  name?: string;
  placeholder?: string;
  className?: string;
  testID?: string;
}

/** A field that takes several entries of a list. */
export function MultiSelect<Value>({
  items,
  value,
  onSelect,
  placeholder,
  className,
  testID,
  ...frame
}: MultiSelectProps<Value>) {
  const [chosen = [], choose] = useChoice({ value });
  // Builds a new array and leaves the old one untouched: from [1, 3], pressing 2 gives [1, 3, 2]
  // and pressing 3 gives [1]. Objects are compared by identity, so `value` must hold the same
  // instances as `items`.
  const toggle = (one: Value) => {
    const next = chosen.includes(one) ? chosen.filter(other => other !== one) : [...chosen, one];
    choose(next);
    onSelect?.(next);
  };
  // Follows the order of `items`, not the order of choosing, and leaves out chosen values that no
  // item has. A label without words is replaced by its value as text.
  const labels = items.filter(item => chosen.includes(item.value)).map(item => wordsOf(item.label) || `${item.value}`);
  return (
    <FormControl {...frame} style={classStyle(className)}>
      <SheetSelect
        testID={testID}
        height={frame.size === 'lg' ? 48 : 44}
        title={wordsOf(renderFieldLabel({ label: frame.label })) || placeholder}
        placeholder={placeholder}
        chosen={inSeries(labels)}
        options={items}
        isChosen={one => chosen.includes(one)}
        onPress={toggle}
        showSearch={items.length > 8}
        isMultiple
        modalProps={{ shouldPreventMultiModal: false }}
      />
    </FormControl>
  );
}
