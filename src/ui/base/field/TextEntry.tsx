/*
 * Connects a bare text input with the field around it and reports its events with the name of the
 * field and its current text. Label, error and focus target come from FieldContext, whose default
 * is empty, so the input also works without a frame. The latest text is kept in a ref, because the
 * focus and blur reports need it as well.
 */
import { useContext, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, type TextStyle } from 'react-native';
import { pressesNextStep } from '@/platform/enterKey';
import { useConfig, useConfigColors } from '../../kit/config/ConfigProvider';
import { getHexColor } from '../../kit/config/getHexColor';
import { lastAsk } from '../usePressed';
import { FieldContext } from './FieldContext';
import { type FieldEvent, fieldEvent } from './fieldEvent';
import { useFieldProps } from './useFieldProps';

/**
 * The toolkit's change, focus and blur events are replaced by ones that carry name and text. The
 * id is left out because the name serves as id.
 */
export interface TextEntryProps extends Omit<TextInputProps, 'onChange' | 'onFocus' | 'onBlur' | 'id' | 'style'> {
  name?: string;
  onChange?(event: FieldEvent): void;
  onFocus?(event: FieldEvent): void;
  onBlur?(event: FieldEvent): void;
  /** The toolkit's own event of an edit, before the text is reported. */
  onInput?: TextInputProps['onChange'];
  disabled?: boolean;
  style?: StyleProp<TextStyle>;
}

/** The text that is typed, without a frame of its own. Nothing corrects it: names, codes and addresses are no prose. */
export function TextEntry({
  name,
  value,
  onChange,
  onChangeText,
  onInput,
  onFocus,
  onBlur,
  onSubmitEditing,
  disabled,
  multiline,
  role,
  accessibilityLabel,
  style,
  inputMode,
  placeholder = inputMode === 'decimal' ? '0' : undefined,
  ...props
}: TextEntryProps) {
  const field = useContext(FieldContext);
  const config = useConfig('input');
  const colors = useConfigColors();
  const input = useRef<TextInput>(null);
  // Gives the frame a focus method instead of the input itself. It is what a press on the label,
  // or on a unit beside the text, calls. Without a frame there is no target and nothing is set.
  useImperativeHandle(field.focusTarget, () => ({ focus: () => input.current?.focus() }));
  const text = useRef(value ?? '');
  // A value from outside wins at each render: if "12a" is typed and the owner renders again with
  // "12", blur reports "12". Without a value, the ref keeps what was typed last.
  if (value !== undefined) text.current = value;
  // The order of the spreads matters. The caller's props come after the defaults, so they can
  // change correction or capitals, which are on only for multiline text; what useFieldProps
  // returns comes later still, so the caller can't override it.
  return (
    <TextInput
      ref={input}
      id={name}
      value={value}
      inputMode={inputMode}
      placeholder={placeholder}
      multiline={multiline}
      role={role}
      editable={!disabled}
      autoCorrect={multiline ?? false}
      autoCapitalize={multiline ? 'sentences' : 'none'}
      placeholderTextColor={getHexColor(colors, config.placeholderColor)}
      {...props}
      {...useFieldProps(accessibilityLabel)}
      aria-disabled={disabled}
      onSubmitEditing={
        onSubmitEditing &&
        (event => {
          // Sending with the enter key counts as an ask, like a press. It has to be noted before
          // the handler runs: a command sent from there is a new try, which clears old answers,
          // only if this time is later than the last command.
          lastAsk.at = Date.now();
          onSubmitEditing(event);
        })
      }
      // Whoever searches is not done with the form around it.
      {...(!onSubmitEditing && !multiline && role !== 'searchbox' && pressesNextStep)}
      onChange={onInput}
      onChangeText={typed => {
        // Stored before anyone is told, so that a handler that moves the focus away gets the new
        // text in the blur report.
        text.current = typed;
        onChangeText?.(typed);
        onChange?.(fieldEvent(name, typed));
      }}
      onFocus={() => {
        // The surrounding field hears first, which is how FieldBox draws its thicker border; then
        // the owner is told. Blur keeps the same order.
        field.onFocus?.();
        onFocus?.(fieldEvent(name, text.current));
      }}
      onBlur={() => {
        field.onBlur?.();
        onBlur?.(fieldEvent(name, text.current));
      }}
      style={[
        styles.text,
        multiline && styles.lines,
        inputMode === 'decimal' && styles.amount,
        { color: getHexColor(colors, disabled ? config.placeholderColor : config.textColor) },
        style,
      ]}
    />
  );
}

/**
 * The zero minimum width lets the text shrink beside a unit or an icon in the same row. Amounts
 * use digits of equal width, so they don't shift while being typed.
 */
const styles = StyleSheet.create({
  // Below 16 px, phones zoom into the page when the field gets the focus. The frame shows the focus.
  text: { flex: 1, minWidth: 0, padding: 0, fontSize: 16, outlineStyle: 'none' } as unknown as TextStyle,
  amount: { fontWeight: '600', fontVariant: ['tabular-nums'] },
  lines: { paddingVertical: 10, lineHeight: 24, textAlignVertical: 'top' },
});
