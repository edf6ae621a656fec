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

const LOOKS: Record<LozengeVariant, { text: ColorName; background: ColorName }> = {
  success: { text: 'white', background: 'green500' },
  'success-light': { text: 'green600', background: 'green50' },
  danger: { text: 'white', background: 'red500' },
  'danger-light': { text: 'red500', background: 'red50' },
  warning: { text: 'text900', background: 'orange200' },
  'warning-light': { text: 'yellow500', background: 'yellow100' },
  primary: { text: 'white', background: 'primaryA' },
  'primary-light': { text: 'violet700', background: 'violet50' },
  'secondary-light': { text: 'text600', background: 'gray100' },
  'gray-light': { text: 'text600', background: 'gray100' },
  'info-light': { text: 'violet800', background: 'violettwo100' },
  'cancel-light': { text: 'text500', background: 'gray50' },
  third: { text: 'white', background: 'gray700' },
};
export const VARIANTS = Object.keys(LOOKS) as LozengeVariant[];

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
  return (
    <View
      testID={testID}
      style={{
        alignSelf: 'flex-start',
        justifyContent: 'center',
        minHeight: measures.height,
        paddingHorizontal: measures.side,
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
