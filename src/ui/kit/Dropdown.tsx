/*
 * Joins a labelled `KitField` with a `SheetSelect` that offers the options. The choice belongs to
 * the parent: picking an option only reports its value through `onSelect`, and the field shows the
 * new label once `value` comes back changed. Search, placeholder, modal settings and the disabled
 * state pass straight through to the select.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SheetSelect } from '../base/menu/SheetSelect';
import { useConfig } from './config/ConfigProvider';
import { KitField, type KitFieldProps } from './KitField';

export interface DropdownProps<Value = unknown> extends Pick<KitFieldProps, 'label' | 'labelProps' | 'error'> {
  /**
   * The label shown in the field is that of the first option whose value equals `value`; with no
   * match, the select gets no chosen label.
   */
  options?: { label: ReactNode; value: Value; testID?: string }[];
  /**
   * Compared with `===`, so an object must be the very same one as in `options`, not an equal
   * copy.
   */
  value?: Value;
  onSelect?(value: Value): void;
  placeholder?: string;
  /**
   * Picks the field's height from the `input` config.
   */
  size?: 'sm' | 'md' | 'lg';
  /** Takes the full width unless false. */
  fluid?: boolean;
  showSearch?: boolean;
  modalProps?: { shouldPreventMultiModal?: boolean };
  disabled?: boolean;
  testID?: string;
}

/** A field that is filled from a list. On a phone the list rises from the lower edge. */
export function Dropdown<Value>({
  label,
  labelProps,
  error,
  fluid = true,
  options = [],
  value,
  onSelect,
  size = 'md',
  ...select
}: DropdownProps<Value>) {
  const { height } = useConfig('input');
  return (
    <KitField label={label} labelProps={labelProps} error={error} style={!fluid && styles.narrow}>
      <SheetSelect
        {...select}
        height={height[size]}
        title={label}
        options={options}
        chosen={options.find(option => option.value === value)?.label}
        isChosen={option => option === value}
        onPress={option => onSelect?.(option)}
      />
    </KitField>
  );
}

const styles = StyleSheet.create({ narrow: { alignSelf: 'flex-start', minWidth: 160 } });
