/*
 * Styles a label and an error message from the "input" configuration and hands them to
 * ControlFrame, which gets the remaining props, children among them, untouched.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ControlFrame } from '../base/field/ControlFrame';
import { useConfig } from './config/ConfigProvider';
import { VText, type VTextProps } from './VText';

export interface KitFieldProps {
  label?: ReactNode;
  /**
   * Spread after the defaults, so type, colour and weight can be replaced one by one. A `style`
   * given here replaces the label's own, including its bottom margin of 6.
   */
  labelProps?: Partial<VTextProps>;
  /** What is wrong, shown under the field. */
  error?: ReactNode;
  help?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The frame of the kit's fields. */
export function KitField({ label, labelProps, error, ...frame }: KitFieldProps) {
  // Label and error are wrapped in VText only when there is something to show.
  const { labelType, labelColor, errorColor } = useConfig('input');
  return (
    <ControlFrame
      {...frame}
      label={
        label && (
          <VText type={labelType} color={labelColor} bold style={styles.label} {...labelProps}>
            {label}
          </VText>
        )
      }
      error={
        error && (
          <VText type="l4" color={errorColor} style={styles.error}>
            {error}
          </VText>
        )
      }
    />
  );
}

const styles = StyleSheet.create({ label: { marginBottom: 6 }, error: { marginTop: 6 } });
