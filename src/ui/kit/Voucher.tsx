/*
 * Lays out a ticket as a row: the content, which takes the free width, a dashed tear line and a
 * text button. Two circles sit half outside the ticket at the ends of the line, and the ticket's
 * `overflow: 'hidden'` cuts them to half circles that look like notches.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { PressHandler } from '../base/props';
import { VTextWrapper } from '../classic/VTextWrapper';
import { Button } from './Button';
import { COLORS } from './config/colors';
import { DashedLine } from './DashedLine';

export interface VoucherProps {
  btnTitle?: ReactNode;
  btnTitleStyle?: StyleProp<TextStyle>;
  /**
   * Sets the padding on both sides of the tear and the button's size together: `lg` is 16 with a
   * `large` button, `sm` is 12 with a `small` one.
   */
  size?: 'lg' | 'sm';
  disabled?: boolean;
  onPress?: PressHandler;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** A ticket with one thing to do. */
export const Voucher = ({
  btnTitle,
  btnTitleStyle,
  size = 'lg',
  disabled,
  onPress,
  style,
  testID,
  children,
}: VoucherProps) => {
  const padding = size === 'lg' ? 16 : 12;
  return (
    <View testID={testID} style={[styles.ticket, style]}>
      <View style={{ flex: 1, padding }}>
        <VTextWrapper>{children}</VTextWrapper>
      </View>
      <View style={styles.tear}>
        <DashedLine isHorizontal={false} color="violet200" />
        <View style={[styles.notch, styles.top]} />
        <View style={[styles.notch, styles.bottom]} />
      </View>
      <View style={{ justifyContent: 'center', padding }}>
        <Button
          title={btnTitle}
          titleProps={{ style: btnTitleStyle }}
          type="text"
          size={size === 'lg' ? 'large' : 'small'}
          disabled={disabled}
          onPress={onPress}
        />
      </View>
    </View>
  );
};

/**
 * The diameter of a notch. Half of it, 6, is both the radius and the negative offset, which puts
 * the centre on the ticket's edge.
 */
const NOTCH = 12;

/**
 * The notches are painted, not cut out: they pass for holes where the page behind is `gray50` too.
 */
const styles = StyleSheet.create({
  ticket: { flexDirection: 'row', borderRadius: 4, overflow: 'hidden', backgroundColor: COLORS.violet40 },
  tear: { width: 1 },
  notch: {
    position: 'absolute',
    left: -NOTCH / 2,
    width: NOTCH,
    height: NOTCH,
    borderRadius: NOTCH / 2,
    backgroundColor: COLORS.gray50,
  },
  top: { top: -NOTCH / 2 },
  bottom: { bottom: -NOTCH / 2 },
});
