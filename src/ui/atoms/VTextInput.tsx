/*
 * Lays out a form field: `FormControl` takes the label, message and help, `FieldBox` puts an icon
 * to the left and a unit or component to the right, and `TextEntry` takes the remaining props.
 * Typed text goes to `setFieldValue` under the entry's `name`; without a name it is not reported.
 * Children replace the entry, and of the remaining props only `disabled` is then still used, by
 * the box.
 */
import { StyleSheet, View } from 'react-native';
import { FieldBox } from '../base/field/FieldBox';
import { FormControl } from '../base/field/FormControl';
import { TextEntry } from '../base/field/TextEntry';
import type { TextFieldProps } from '../base/props';
import { VTextInputContext } from '../base/VTextInputContext';
import { Help } from '../components/Help';
import { Icon } from '../components/Icon';

export type VTextInputProps = TextFieldProps;

const HEIGHTS = { xs: 44, md: 44, lg: 48 };
/**
 * Kept outside the component so that each render passes the same object; a new one would make the
 * readers of the context render again.
 */
const INSIDE = { isInput: true } as const;

/** A line of text in a form. With children, they are what is typed into. */
export function VTextInput({
  label,
  hasError,
  message,
  help,
  showHelpIcon,
  support = {},
  size = 'md',
  required,
  testID,
  setFieldValue,
  type,
  inputTestID,
  children,
  ...entry
}: VTextInputProps) {
  // On the right, `component` wins over `currency` when both are given. `icon` is independent of
  // them.
  const { currency, icon, component } = support;
  return (
    <FormControl
      testID={testID}
      label={label}
      size={size}
      hasError={hasError}
      message={message}
      required={required}
      help={
        help && (
          <View style={styles.help}>
            <Help help={help} showHelpIcon={showHelpIcon} />
          </View>
        )
      }
    >
      <VTextInputContext value={INSIDE}>
        <FieldBox
          height={HEIGHTS[size]}
          isDisabled={entry.disabled}
          left={icon && <Icon icon={icon.symbol} size={20} color="text500" />}
          right={component ?? currency}
        >
          {children ?? (
            <TextEntry
              {...entry}
              testID={inputTestID}
              keyboardType={type}
              onChangeText={text => entry.name && setFieldValue?.(entry.name, text)}
            />
          )}
        </FieldBox>
      </VTextInputContext>
    </FormControl>
  );
}

const styles = StyleSheet.create({ help: { marginTop: 6 } });
