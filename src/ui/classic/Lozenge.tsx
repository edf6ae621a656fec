/*
 * Draws a small label whose colours follow from `variant` and whose text size, height and padding
 * follow from `size`. Both are looked up in tables that also feed the exported lists, so a new
 * entry in a table appears in its list as well.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { type ColorName, colorValue } from '../base/palette';
import type { LozengeVariant, TextTransform } from '../base/props';
import { VTextContext } from '../base/VTextContext';
import { VTextWrapper } from './VTextWrapper';

export interface LozengeProps {
  variant?: LozengeVariant;
  size?: 'xs' | 'md' | 'md2' | 'lg';
  special?: boolean;
  transform?: TextTransform;
  testID?: string;
  children?: ReactNode;
}

/**
 * Holds colour names, not values: the background goes through `colorValue`, and the text colour is
 * handed down by `VTextContext`.
 */
interface Look {
  text: ColorName;
  background: ColorName;
}

/** How something stands: a colour for each answer to "does it need me?". */
const WAITING: Look = { text: 'yellow500', background: 'yellow100' };
const RUNNING: Look = { text: 'violet700', background: 'violet50' };
const DONE: Look = { text: 'green600', background: 'green50' };
const FAILED: Look = { text: 'red500', background: 'red50' };
const OVER: Look = { text: 'text600', background: 'gray100' };

/**
 * Typed as a `Record`, so the compiler demands a look for each `LozengeVariant`. The success,
 * danger and warning variants look the same as their light forms, while `primary` has a look of
 * its own, apart from `primary-light`.
 */
const LOOKS: Record<LozengeVariant, Look> = {
  success: DONE,
  'success-light': DONE,
  danger: FAILED,
  'danger-light': FAILED,
  warning: WAITING,
  'warning-light': WAITING,
  primary: { text: 'white', background: 'primaryA' }, // calls, as a `Badge` does
  'primary-light': RUNNING,
  'info-light': RUNNING,
  'secondary-light': OVER,
  'gray-light': OVER,
  'cancel-light': OVER,
  third: OVER,
};
export const VARIANTS = Object.keys(LOOKS) as LozengeVariant[];

/**
 * `height` is a minimum, so text that wraps makes the label grow; `side` is the padding on the
 * left and on the right.
 */
const MEASURES = {
  xs: { size: 10, height: 18, side: 6 },
  md: { size: 12, height: 22, side: 8 },
  md2: { size: 13, height: 26, side: 10 },
  lg: { size: 14, height: 32, side: 12 },
};
export const SIZES = Object.keys(MEASURES) as (keyof typeof MEASURES)[];

/** A small label for a state; a special one has square corners. */
export function Lozenge({
  variant = 'success',
  size = 'md',
  special = false,
  transform,
  testID,
  children,
}: LozengeProps) {
  const look = LOOKS[variant];
  const measures = MEASURES[size];
  // Half the minimum height as radius gives fully round ends on one line, for `md` 22 / 2 = 11.
  // `alignSelf` keeps the label from stretching across its parent, and `maxWidth` keeps long text
  // within it.
  return (
    <View
      testID={testID}
      style={{
        alignSelf: 'flex-start',
        maxWidth: '100%',
        justifyContent: 'center',
        minHeight: measures.height,
        paddingHorizontal: measures.side,
        paddingVertical: 2,
        borderRadius: special ? 4 : measures.height / 2,
        backgroundColor: colorValue(look.background),
      }}
    >
      <VTextContext value={{ size: measures.size, bold: true, color: look.text }}>
        <VTextWrapper transform={transform}>{children}</VTextWrapper>
      </VTextContext>
    </View>
  );
}
