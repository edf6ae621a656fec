/*
 * Draws a coloured fill over a track, with an optional label on top. The fill is positioned
 * absolutely, so it takes no part in the layout: the label and the minimum height decide how high
 * the bar is. The fill is rendered before the label so that the words stay above it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { translate } from '@/i18n/translate';
import { colorValue, type PaletteColor } from '../base/palette';
import { wordsOf } from '../base/wordsOf';
import { VTextWrapper } from './VTextWrapper';

export interface ProgressBarProps {
  /** Percent. */
  value: number;
  color?: PaletteColor;
  bgColor?: PaletteColor;
  size?: 'none' | 'xs' | 'sm' | 'md';
  roundCorners?: boolean;
  testID?: string;
  children?: ReactNode;
}

/**
 * Minimum heights in pixels. With none, the height comes from the label alone.
 */
const HEIGHT = { none: 0, xs: 4, sm: 8, md: 24 };
/**
 * Derived from the heights so that the two can't drift apart; the cast is needed because
 * Object.keys gives plain strings.
 */
export const SIZES = Object.keys(HEIGHT) as (keyof typeof HEIGHT)[];

/** How much of something is done. A label stands on the bar, which is then high enough for it. */
export function ProgressBar({
  value,
  color = 'primaryA',
  bgColor = 'gray100',
  size = 'sm',
  roundCorners = true,
  testID,
  children,
}: ProgressBarProps) {
  // Kept within 0 and 100, so 130 fills the bar exactly and -5 leaves it empty.
  const share = Math.min(100, Math.max(0, value));
  const minHeight = HEIGHT[size];
  const borderRadius = roundCorners ? 12 : 0;
  return (
    <View
      testID={testID}
      role="progressbar"
      aria-label={wordsOf(children) || translate('ui_progress')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={share}
      style={{
        justifyContent: 'center',
        overflow: 'hidden',
        minHeight,
        borderRadius,
        backgroundColor: colorValue(bgColor),
      }}
    >
      <View
        style={{
          position: 'absolute',
          top: 0,
          bottom: 0,
          left: 0,
          width: `${share}%`,
          borderRadius,
          backgroundColor: colorValue(color),
        }}
      />
      <VTextWrapper size={12} align="center">
        {children}
      </VTextWrapper>
    </View>
  );
}
