import type { SpacingName } from './props';

/** Gap names of the component layer, in pixels. */
export const itemSpacingMap: Record<SpacingName, number> = {
  none: 0,
  xs: 4,
  sm: 8,
  md: 12,
  lg: 16,
  xl: 24,
  xxl: 32,
  '2xl': 32,
  xxxl: 40,
  '3xl': 40,
  xxxxl: 48,
  xxxxxl: 64,
};
