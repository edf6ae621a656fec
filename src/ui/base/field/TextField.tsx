/*
 * Lays out a text field: FormControl takes the label, message and help, FieldBox inside it takes
 * what stands left and right of the input, and TextEntry does the typing. Props not named here
 * gather in `entry` and pass on to TextEntry; edits go out through setFieldValue under the field's
 * name.
 */
import { StyleSheet, View } from 'react-native';
import { Help } from '../../classic/Help';
import { Icon } from '../../classic/Icon';
import type { TextFieldProps } from '../props';
import { VTextInputContext } from '../VTextInputContext';
import { FieldBox } from './FieldBox';
import { FormControl } from './FormControl';
import { TextEntry } from './TextEntry';

interface TextFieldBodyProps extends TextFieldProps {
  height: number;
  /** The field takes so many lines, instead of one. */
  rows?: number;
}

/**
 * Lives outside the component so that each render passes the same object; a fresh one would make
 * readers of the context render again.
 */
const INSIDE = { isInput: true } as const;

/** The body of the component layer's text fields. */
export function TextField({
  height,
  rows,
  label,
  hasError,
  message,
  help,
  showHelpIcon,
  support = {},
  size,
  required,
  testID,
  setFieldValue,
  type,
  inputTestID,
  children,
  ...entry
}: TextFieldBodyProps) {
  const { currency, icon, component } = support;
  // Children take the place of TextEntry, and then `entry`, `type`, `rows` and setFieldValue no
  // longer reach an input; only `entry.disabled` still counts, for the box.
  return (
    <FormControl
      {...{ testID, label, size, hasError, message, required }}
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
          height={height}
          isDisabled={entry.disabled}
          left={icon && <Icon icon={icon.symbol} size={20} color="text500" />}
          right={component ?? currency}
        >
          {children ?? (
            <TextEntry
              {...entry}
              testID={inputTestID}
              keyboardType={type}
              multiline={rows !== undefined}
              numberOfLines={rows}
              onChangeText={text => entry.name && setFieldValue?.(entry.name, text)}
            />
          )}
        </FieldBox>
      </VTextInputContext>
    </FormControl>
  );
}

const styles = StyleSheet.create({ help: { marginTop: 6 } });
