/*
 * Draws a small pill with a value, either alone or over the corner of its children. The variant
 * picks the colour, the size sets the height, and the rest of the pill's measures follow from that
 * height.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ColorName, colorValue } from '../base/palette';
import type { PressHandler } from '../base/props';
import { Surface } from '../base/Surface';
import { VTextWrapper } from './VTextWrapper';

export interface BadgeProps {
  value?: ReactNode;
  /** A colour of the list or a coin code. */
  variant?: string;
  size?: 'sm' | 'md';
  /** Dark words on a breath of the colour: for what is read, not for what calls. */
  isLight?: boolean;
  onClick?: PressHandler;
  testID?: string;
  children?: ReactNode;
}

/**
 * Names missing here are passed to `colorValue` as they are, which is how palette colours and coin
 * codes get through.
 */
const COLORS: Record<string, ColorName> = {
  red: 'red500',
  danger: 'red500',
  warning: 'yellow500',
  info: 'violet700',
  blue: 'violet700',
  primary: 'primaryA',
  secondary: 'gray700',
};
export const VARIANTS = Object.keys(COLORS);
/**
 * Used as a minimum: 'md' gives height 20, radius 10 and side padding 5, so one digit sits in a
 * circle and a longer value stretches it.
 */
const HEIGHT = { sm: 16, md: 20 };
export const SIZES = Object.keys(HEIGHT) as (keyof typeof HEIGHT)[];

/** A counter on the corner of what it counts, or alone. */
export function Badge({ value, variant = 'red', size = 'md', isLight = false, onClick, testID, children }: BadgeProps) {
  const height = HEIGHT[size];
  // The light look appends "1F" as an alpha of about 12%, which needs a six-digit hex colour here.
  const color = colorValue(COLORS[variant] ?? variant);
  // Tested by hand because a count of 0 must still be shown.
  const isShown = value !== undefined && value !== null && value !== '';
  return (
    <Surface testID={testID} onPress={onClick} style={{ alignSelf: 'flex-start' }}>
      {children}
      {isShown && (
        <View
          style={[
            { minWidth: height, minHeight: height, borderRadius: height / 2, paddingHorizontal: height / 4 },
            { alignItems: 'center', justifyContent: 'center', backgroundColor: isLight ? `${color}1F` : color },
            children !== undefined && children !== null && styles.corner,
          ]}
        >
          <VTextWrapper size={size === 'sm' ? 10 : 12} bold color={isLight ? 'text800' : 'white'}>
            {value}
          </VTextWrapper>
        </View>
      )}
    </Surface>
  );
}

/**
 * The share is taken from the width of the Surface, which `alignSelf` keeps as narrow as its
 * content.
 */
const styles = StyleSheet.create({ corner: { position: 'absolute', top: -6, left: '60%' } });
