import { type ReactNode, useContext, useMemo, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { VTextWrapper } from '../../classic/VTextWrapper';
import { useConfig, useConfigColors } from '../../kit/config/ConfigProvider';
import { getHexColor } from '../../kit/config/getHexColor';
import type { AnyColor } from '../palette';
import { FieldContext } from './FieldContext';

export interface FieldBoxProps {
  height: number;
  left?: ReactNode;
  right?: ReactNode;
  isDisabled?: boolean;
  /** While there is nothing to say about the field. */
  borderColor?: AnyColor;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The box that one types into. It shows where the focus is, and whether something is wrong. */
export function FieldBox({ height, left, right, isDisabled, borderColor, style, children }: FieldBoxProps) {
  const around = useContext(FieldContext);
  const [isFocused, setFocused] = useState(false);
  const state = useMemo(
    () => ({ ...around, onFocus: () => setFocused(true), onBlur: () => setFocused(false) }),
    [around],
  );
  const config = useConfig('input');
  const colors = useConfigColors();
  const quiet = borderColor ?? config.borderColor;
  const border = around.isInvalid ? config.errorColor : isFocused ? config.focusBorderColor : quiet;
  const focus = () => around.focusTarget?.current?.focus();
  return (
    <View
      style={[
        styles.box,
        {
          minHeight: height,
          borderRadius: config.borderRadius,
          borderColor: getHexColor(colors, border),
          backgroundColor: getHexColor(colors, isDisabled ? config.disabledBackgroundColor : config.backgroundColor),
        },
        isFocused && styles.focused,
        style,
      ]}
    >
      <FieldContext value={state}>
        {left && <Side onPress={focus}>{left}</Side>}
        {children}
        {right && <Side onPress={focus}>{right}</Side>}
      </FieldContext>
    </View>
  );
}

/** A unit or an icon beside the text belongs to the field: a press on it begins to type. */
const Side = ({ onPress, children }: { onPress(): void; children: ReactNode }) => (
  <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.side}>
    <VTextWrapper bold webSelectable={false}>
      {children}
    </VTextWrapper>
  </Pressable>
);

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'stretch', gap: 8, borderWidth: 1, paddingHorizontal: 12 },
  // The thicker line grows inwards, so that nothing moves.
  focused: { borderWidth: 2, paddingHorizontal: 11 },
  side: { justifyContent: 'center', cursor: 'text' as ViewStyle['cursor'] },
});
