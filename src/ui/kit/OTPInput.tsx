import { type ReactNode, useEffect, useReducer, useRef, useState } from 'react';
import { StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { translate } from '@/i18n/translate';
import { isWeb } from '@/platform/target';
import { useConfig, useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';
import { KitField } from './KitField';
import { VText } from './VText';

export interface OTPInputProps {
  label?: string;
  /** What is wrong with the code. */
  error?: ReactNode;
  /** Told of every digit. */
  onChange?(code: string): void;
  /** Told when all digits are there. */
  onComplete?(code: string): void;
  /** The keyboard's own key was pressed. */
  onSubmit?(): void;
  disabled?: boolean;
  autoFocus?: boolean;
  testID?: string;
}

/** The digits that were typed or pasted, wherever in the code the finger or pointer had put the caret. */
function addedTo(code: string, digits: string) {
  let at = 0;
  while (at < code.length && code[at] === digits[at]) at += 1;
  return digits.slice(at, at + digits.length - code.length);
}

/**
 * The field for a code that was sent. It is one field that looks like several, so that a code can be pasted, or taken
 * over from the message by the phone.
 */
export function OTPInput({ label, error, onChange, onComplete, onSubmit, disabled, autoFocus, testID }: OTPInputProps) {
  const { length, boxSize } = useConfig('otpInput');
  const { borderColor, focusBorderColor } = useConfig('input');
  const colors = useConfigColors();
  const [code, setCode] = useState('');
  const [isFocused, setFocused] = useState(false);
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const entry = useRef<TextInput>(null);
  const isRefused = !!error && !disabled && code.length === length;
  useEffect(() => {
    // The button that sent it has taken the keyboard away.
    if (isRefused) entry.current?.focus();
  }, [isRefused]);
  const type = (text: string) => {
    const digits = text.replace(/\D/g, '');
    // More digits than there is room for begin a new code: the last one was wrong.
    const next = (digits.length > length ? addedTo(code, digits) : digits).slice(0, length);
    setCode(next);
    onChange?.(next);
    if (next.length === length && next !== code) onComplete?.(next);
  };
  return (
    <KitField label={label} error={error}>
      <View style={[styles.row, disabled && styles.off]}>
        {Array.from({ length }, (_, at) => {
          const isNext = isFocused && at === Math.min(code.length, length - 1);
          const border = { borderColor: getHexColor(colors, isNext ? focusBorderColor : borderColor) };
          return (
            <View key={at} aria-hidden style={[styles.box, { height: boxSize }, border, isNext && styles.next]}>
              <VText type="h4" selectable={false}>
                {code[at] ?? ''}
              </VText>
            </View>
          );
        })}
        <TextInput
          ref={entry}
          testID={testID}
          aria-label={label ?? translate('ui_code')}
          editable={!disabled}
          autoFocus={autoFocus}
          onSubmitEditing={onSubmit}
          value={code}
          onChangeText={type}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          inputMode="numeric"
          autoComplete="one-time-code"
          caretHidden
          {...(isWeb && { selection: { start: code.length, end: code.length }, onSelectionChange: redraw })}
          blurOnSubmit={!isWeb} // after a wrong code the next one is typed at once
          style={[StyleSheet.absoluteFill, styles.entry]}
        />
      </View>
    </KitField>
  );
}

const styles = StyleSheet.create({
  // Digits run to the right in every language.
  row: { direction: 'ltr', flexDirection: 'row', gap: 8, maxWidth: 344 },
  off: { opacity: 0.5 },
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 4 },
  next: { borderWidth: 2 },
  // Over the boxes, which show what is typed here.
  entry: { color: 'transparent', fontSize: 16, outlineStyle: 'none', letterSpacing: 40 } as unknown as ViewStyle,
});
